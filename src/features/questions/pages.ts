import type { QuestionsPage } from './api';
import type { ProductQuestionsModel } from './models';

export const PAGE_SIZE = 25;

/** The request for the first page, with the most helpful questions. */
export const firstPage = (productId: string): QuestionsPage => ({
  id: productId,
  limit: PAGE_SIZE,
  offset: 0,
  sort: 'upVotes:desc',
});

export const pageAfter = (productId: string, last: ProductQuestionsModel): QuestionsPage => ({
  ...firstPage(productId),
  offset: last.offset + PAGE_SIZE,
  ...(last.sort && { sort: last.sort }),
});
