/*
 * Serves the questions, answers and comments about products, and accepts new texts and votes
 * without storing them. Some paths name a product, while others have only the id of a question or
 * answer, from which the product is found first. Handlers that write look up their target before
 * anything else, so an unknown id gets a 404 even though a valid request would change nothing.
 */
import { accountOf } from '../accounts';
import { catalogue } from '../catalogue/catalogue';
import { isAbout, opinions } from '../catalogue/opinions';
import { type Answer, questions } from '../catalogue/questions';
import { bodyOf, nullable, number, shape, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';
import { productOf } from './products';

const productIn = (c: RequestContext) => productOf(c, c.req.param('product') ?? '');
const questionsIn = (c: RequestContext) => questions(c.var.world)(productIn(c));

/** All questions about the same product as the question or answer with this id. */
function questionsAround(c: RequestContext, id: string) {
  // Without a matching product the list is empty, so the lookups below end in their own 404.
  const product = catalogue(c.var.world).products.find((one) => isAbout(one, Number(id)));
  return product ? questions(c.var.world)(product) : [];
}

/**
 * The ids are compared as text, although the product was found by number. "007" can lead to the
 * product of question 7, but doesn't match the question itself.
 */
const questionOf = (c: RequestContext, id: string) =>
  questionsAround(c, id).find((question) => String(question.id) === id) ??
  refuse(404, 'This question is gone.');

/**
 * Flattens the tree with each answer ahead of its replies: A with reply B, which has reply C,
 * gives A, B, C. This lets answerOf find a reply at any depth by its id.
 */
const withReplies = (answer: Answer): Answer[] => [answer, ...answer.replies.flatMap(withReplies)];

const answerOf = (c: RequestContext, id: string) =>
  questionsAround(c, id)
    .flatMap(({ answers }) => answers.flatMap(withReplies))
    .find((answer) => String(answer.id) === id) ?? refuse(404, 'This answer is gone.');

const author = shape({ firstName: text, lastName: text, emailAddress: text, nickName: text });

/** Accepts a new text. It isn't published, because an editor has to approve it first. */
async function receive(c: RequestContext, fields: Parameters<typeof bodyOf>[1] = {}) {
  const { record } = accountOf(c);
  // The text and the user come after the route's own fields, so no route can loosen the checks on
  // them.
  const body = await bodyOf(c, { ...fields, text, user: author });
  if (body.user.emailAddress !== record.email) refuse(403, 'Please write under your own address.');
  if (!body.text.trim()) refuse(400, 'Please write something first.');
  // Only a "<" directly before a letter, digit or underscore counts as HTML. "<b>" is refused, but
  // "size < 9" passes.
  if (/<\w/.test(body.text)) refuse(400, 'Please leave out the HTML.');
  return c.json({ status: 'PENDING' }, 201);
}

/** Accepts a vote or a flag. It doesn't change anything in the sandbox. */
const noted = (c: RequestContext) => c.json({});

export const questionRoutes = routes()
  .get('/products/questions/:id', (c) => c.json(questionOf(c, c.req.param('id'))))
  .post('/products/questions/:id/upvote', (c) => {
    // The result isn't needed. The call refuses ids that don't exist.
    questionOf(c, c.req.param('id'));
    return noted(c);
  })
  .post('/products/answers/:id/upvote', (c) => {
    answerOf(c, c.req.param('id'));
    return noted(c);
  })
  .post('/products/answers/:id/flaganswer', (c) => {
    answerOf(c, c.req.param('id'));
    return noted(c);
  })
  .post('/products/answers/:id/replies', (c) => {
    answerOf(c, c.req.param('id'));
    return receive(c, { answerId: number, parentReplyId: nullable(number) });
  })
  .get('/products/:product/questions', (c) => {
    const { limit = '25', offset = '0', sort = 'upVotes:desc' } = c.req.query();
    const all = questionsIn(c);
    // An offset of 25 and a limit of 25 return the items at 25 to 49, or fewer at the end. The
    // total still counts all questions, so the app can tell whether more follow.
    const [first, count] = [Number(offset), Number(limit)];
    return c.json({
      questions: all.slice(first, first + count),
      offset: first,
      limit: count,
      total: all.length,
      sort,
    });
  })
  .get('/products/:product/search', (c) => {
    // Each word must occur somewhere in the question or its direct answers, also as part of a
    // longer word. "fit small" finds a question with "fit" in its text and "small" in an answer.
    // An empty search finds everything.
    const words = (c.req.query('text') ?? '').toLowerCase().split(/\s+/);
    const results = questionsIn(c).filter(({ text, answers }) => {
      const all = [text, ...answers.map((answer) => answer.text)].join(' ').toLowerCase();
      return words.every((word) => all.includes(word));
    });
    return c.json({ results, offset: 0, limit: 25, total: results.length });
  })
  .post('/products/:product/questions', (c) => {
    // Called only to refuse unknown products before the text is checked.
    productIn(c);
    return receive(c, { productId: text });
  })
  .post('/products/:product/questions/:id/create_answer', (c) => {
    questionOf(c, c.req.param('id'));
    return receive(c, { productId: text, questionId: number });
  })
  .get('/products/:product/comments', (c) => c.json(opinions(c.var.world)(productIn(c)).comments));
