import { daysAfter } from '../days';
import { part } from '../world';
import { between, deal } from './chance';
import type { Product } from './product';
import { makeReviews } from './reviews';

/** What shoppers wrote about products. Votes are kept; new texts wait for an editor. */

const NAMES = ['Maya', 'Otis', 'Lena', 'Ravi', 'June', 'Theo', 'Ines', 'Hank', 'Priya', 'Walt'];

/** The first id of a product's reviews, questions and answers; each product has room for a thousand. */
export const firstId = ({ id }: Product) => (Number(id) || 1) * 1000;

/** Whether the id of a review, question or answer is one of this product's. */
export const isAbout = (product: Product, id: number) =>
  id >= firstId(product) && id < firstId(product) + 1000;

/** Products without reviews have a few short remarks. */
const makeComments = (product: Product, now: Date) =>
  product.reviewCount
    ? []
    : ['Saw it in the store, looks great.', 'Waiting for the next pay day.'].map((text, at) => ({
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

export const opinions = part((world) => {
  const known = new Map<string, ReturnType<typeof makeOpinions>>();
  return (product: Product) => {
    const found = known.get(product.id) ?? makeOpinions(product, world.now());
    known.set(product.id, found);
    return found;
  };
});
