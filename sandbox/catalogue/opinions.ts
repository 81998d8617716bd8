import { daysAfter } from '../days';
import { perWorld } from '../world';
import { between, deal } from './chance';
import type { Product } from './product';
import { makeReviews } from './reviews';

// Reviews and comments. The sandbox counts votes, but doesn't publish new texts, because an editor
// has to approve them first.

const NAMES = ['Maya', 'Otis', 'Lena', 'Ravi', 'June', 'Theo', 'Ines', 'Hank', 'Priya', 'Walt'];

/** The first of the 1,000 ids that each product has for its reviews, questions and answers. */
export const firstId = ({ id }: Product) => (Number(id) || 1) * 1000;

/** Whether the review, question or answer with this id belongs to the product. */
export const isAbout = (product: Product, id: number) =>
  id >= firstId(product) && id < firstId(product) + 1000;

/** Products without reviews have a few comments instead. */
const makeComments = (product: Product, now: Date) =>
  product.reviewCount
    ? []
    : ['Saw it in the store, looks great.', 'Waiting for the next payday.'].map((text, at) => ({
        id: firstId(product) + 900 + at,
        text,
        nickName: deal(NAMES, at + between(product.id, 0, 9)),
        dateCreated: daysAfter(now, -at - 2).toISOString(),
      }));

function makeOpinions(product: Product, now: Date) {
  return {
    reviews: makeReviews(product, firstId(product), now),
    comments: makeComments(product, now),
  };
}

export const opinions = perWorld((world) => {
  const known = new Map<string, ReturnType<typeof makeOpinions>>();
  return (product: Product) => {
    const found = known.get(product.id) ?? makeOpinions(product, world.now());
    known.set(product.id, found);
    return found;
  };
});
