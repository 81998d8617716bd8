import { operation } from '@/core/store/operation';
import { CommentsApi, ProductQuestionsApi, type QuestionsPage } from './api';

/** The first page of a product's questions. */
export const getProductQuestions = operation(
  'getProductQuestions',
  (page: QuestionsPage) => ProductQuestionsApi.getProductQuestions(page),
  { shared: true, place: ({ id }) => `questions about ${id}` },
);

export const getComments = operation(
  'getComments',
  (productId: string) => CommentsApi.getComments(productId),
  { shared: true },
);
