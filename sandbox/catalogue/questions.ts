/*
 * Builds the questions of a product, with their answers and replies, and keeps them. textsAbout
 * picks the texts, and makeQuestions gives them ids, dates, votes and authors, then puts the
 * questions with the most votes first. The ids have to be given out before that sorting, because
 * the draws for a text are keyed by its id. The result stays in a map by product id, so later
 * calls return the same objects, and a change to one of them shows in those calls too.
 */
import { daysAfter } from '../days';
import { perWorld } from '../world';
import { between, chance, deal } from './chance';
import { firstId } from './opinions';
import type { Product } from './product';
import { ABOUT, ABOUT_ANYTHING, ABOUT_GIFT_CARDS, type Asked, type Said } from './questionTexts';

// Questions and answers. The sandbox doesn't publish new ones, because an editor has to approve
// them first.

const NAMES = [
  ['Lena', 'Marsh'],
  ['Otis', 'Brandt'],
  ['Priya', 'Nair'],
  ['Hank', 'Doyle'],
  ['Ines', 'Calder'],
  ['Theo', 'Whitlock'],
  ['June', 'Okafor'],
] as const;
const NICKNAMES = ['TrailMixTina', 'Coach Bob', '', '', 'two_left_feet', '', ''];

/** The author of a text. Some have a nickname, and some are anonymous. */
function personOf(luck: string) {
  const at = between(luck, 0, 40);
  const [firstName, lastName] = deal(NAMES, at);
  // Leaves 0, 13, 26 and 39 without a name, four of the 41 numbers.
  const isNamed = at % 13 > 0;
  return {
    nickName: isNamed ? deal(NICKNAMES, at) : '',
    firstName: isNamed ? firstName : null,
    lastName: isNamed ? lastName : null,
    emailAddress: null,
    externalId: null,
  };
}

const EXPERT = { ...personOf(''), nickName: 'Dana from Quorvel' };

export interface Answer {
  id: number;
  text: string;
  dateCreated: string;
  upVotes: number;
  isStaff: boolean;
  bestAnswer: boolean;
  purchaseDate: string;
  user: ReturnType<typeof personOf>;
  parentAnswerId: number | null;
  replyCount: number;
  replies: Answer[];
}

function makeQuestions(product: Product, now: Date) {
  // Reviews have the ids of the product before these, and comments those after them.
  let id = firstId(product) + 499;
  const nextId = () => ++id;

  function makeAnswer(said: Said, after: Date, topId: number | null): Answer {
    const id = nextId();
    const written = daysAfter(after, between(`${id} answered`, 1, 9) / 3);
    // Replies at any depth point to the answer at the top: if that is 12501, its reply 12502 and
    // the reply to that, 12503, both have 12501 as their parent, though 12503 is nested in 12502.
    const replies = said.replies.map((reply) => makeAnswer(reply, written, topId ?? id));
    return {
      id,
      text: said.text,
      dateCreated: written.toISOString(),
      upVotes: between(`${id} up`, 0, said.isBest ? 24 : 7),
      isStaff: said.isStaff ?? false,
      bestAnswer: said.isBest ?? false,
      purchaseDate: said.hasBought ? daysAfter(written, -30).toISOString() : '',
      user: said.isStaff ? EXPERT : personOf(`${id} author`),
      parentAnswerId: topId,
      replyCount: replies.length,
      replies,
    };
  }

  const makeQuestion = ({ question, answers }: Asked) => {
    const id = nextId();
    const asked = daysAfter(now, -between(`${id} asked`, 12, 500));
    return {
      id,
      text: question,
      dateCreated: asked.toISOString(),
      upVotes: between(`${id} up`, 0, 4 + 9 * answers.length),
      answerCount: answers.length,
      answers: answers.map((answer) => makeAnswer(answer, asked, null)),
      user: personOf(`${id} author`),
    };
  };
  return textsAbout(product)
    .map(makeQuestion)
    .sort((one, other) => other.upVotes - one.upVotes);
}

/** Products with more reviews have more questions. */
function textsAbout({ id, department, reviewCount }: Product): Asked[] {
  if (department === 'Gift Cards') return ABOUT_GIFT_CARDS;
  const special = ABOUT[department] ?? [];
  // Sorts a copy, since sort would reorder the shared list. luck has to give the same number
  // whenever the sort asks about the same question.
  const general = [...ABOUT_ANYTHING].sort((one, other) => luck(one) - luck(other));
  function luck({ question }: Asked) {
    return chance(`${id} ${question}`);
  }
  // The department's questions go first so that they survive the cut: shoes with 10 reviews get 4
  // questions, the 3 about footwear and 1 general one. Without reviews there are none.
  return [...special, ...general].slice(0, Math.ceil(reviewCount / 3));
}

export const questions = perWorld((world) => {
  const known = new Map<string, ReturnType<typeof makeQuestions>>();
  return (product: Product) => {
    const found = known.get(product.id) ?? makeQuestions(product, world.now());
    known.set(product.id, found);
    return found;
  };
});
