import { catalogue } from '../catalogue/catalogue';
import { isAbout, opinions } from '../catalogue/opinions';
import { bodyOf, nullable, number, shape, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';
import { productOf } from './products';

const opinionsOf = (c: RequestContext) =>
  opinions(c.var.world)(productOf(c, c.req.param('product') ?? ''));

/** Questions and answers are asked for without their product. */
function questionsAround(c: RequestContext, id: string) {
  const product = catalogue(c.var.world).products.find((one) => isAbout(one, Number(id)));
  return product ? opinions(c.var.world)(product).questions : [];
}

const questionOf = (c: RequestContext, id: string) =>
  questionsAround(c, id).find((question) => String(question.id) === id) ??
  refuse(404, 'This question is gone.');

const answerOf = (c: RequestContext, id: string) =>
  questionsAround(c, id)
    .flatMap(({ answers }) => answers)
    .find((answer) => String(answer.id) === id) ?? refuse(404, 'This answer is gone.');

const author = shape({ firstName: text, lastName: text, emailAddress: text, nickName: text });

/** New texts don't appear at once. */
async function receive(c: RequestContext, fields: Parameters<typeof bodyOf>[1]) {
  const body = await bodyOf(c, { ...fields, text, user: author });
  if (!body.text.trim()) refuse(400, 'Please write something first.');
  return c.json({ status: 'An editor reads it first' }, 201);
}

export const questionRoutes = routes()
  .get('/products/questions/:id', (c) => c.json(questionOf(c, c.req.param('id'))))
  .post('/products/questions/:id/upvote', (c) => {
    questionOf(c, c.req.param('id')).upVotes++;
    return c.json({});
  })
  .post('/products/answers/:id/upvote', (c) => {
    answerOf(c, c.req.param('id')).upVotes++;
    return c.json({});
  })
  .post('/products/answers/:id/flaganswer', (c) => {
    answerOf(c, c.req.param('id'));
    return c.json({});
  })
  .post('/products/answers/:id/replies', (c) =>
    receive(c, { answerId: number, parentReplyId: nullable(number) }),
  )
  .get('/products/:product/questions', (c) => {
    const { limit = '25', offset = '0', sort = 'upVotes:desc' } = c.req.query();
    const { questions } = opinionsOf(c);
    const [first, count] = [Number(offset), Number(limit)];
    return c.json({
      questions: questions.slice(first, first + count),
      offset: first,
      limit: count,
      total: questions.length,
      sort,
    });
  })
  .get('/products/:product/search', (c) => {
    const words = (c.req.query('text') ?? '').toLowerCase();
    const results = opinionsOf(c).questions.filter((one) => one.text.toLowerCase().includes(words));
    return c.json({ results, offset: 0, limit: 25, total: results.length });
  })
  .post('/products/:product/questions', (c) => receive(c, { productId: text }))
  .post('/products/:product/questions/:id/create_answer', (c) =>
    receive(c, { productId: text, questionId: number }),
  )
  .get('/products/:product/comments', (c) => c.json(opinionsOf(c).comments));
