import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { AnswersModel, CommentModel, QuestionsModel } from './models';

const NO_QUESTIONS: QuestionsModel[] = [];
const NO_COMMENTS: CommentModel[] = [];

const questionsOf = ({ productQuestions }: RootState, productId: string) =>
  own(productQuestions.productQuestions, productId);

export const selectProductQuestions = (state: RootState, productId: string): QuestionsModel[] =>
  questionsOf(state, productId)?.questions ?? NO_QUESTIONS;

/** Of all questions about the product, of which only the first have been loaded. */
export const selectTotalNumberOfProductQuestions = (state: RootState, productId: string): number =>
  questionsOf(state, productId)?.total ?? 0;

/** What stands for all answers: the last one marked as the best, or else the first. */
export const selectBestAnswer = (answers: AnswersModel[]): string | undefined =>
  answers.findLast(({ bestAnswer }) => bestAnswer)?.text || answers[0]?.text;

export const selectComments = ({ comments }: RootState, productId: string): CommentModel[] =>
  own(comments.commentsEntities, productId) ?? NO_COMMENTS;
