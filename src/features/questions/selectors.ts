import { reasonOf } from '@/core/errors/reason';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { QuestionSearch } from './api';
import type { ProductQuestionsModel, QuestionsModel } from './models';
import type { QuestionSearchState } from './slice';

const NO_QUESTIONS: QuestionsModel[] = [];
const NOT_ANSWERED: QuestionSearchState = { text: '' };

export const selectProductQuestionsData = (
  { productQuestions }: RootState,
  productId: string,
): ProductQuestionsModel | undefined => own(productQuestions.productQuestions, productId);

export const selectProductQuestions = (state: RootState, productId: string): QuestionsModel[] =>
  selectProductQuestionsData(state, productId)?.questions ?? NO_QUESTIONS;

/** The number of all questions about the product, including those that aren't loaded yet. */
export const selectTotalNumberOfProductQuestions = (state: RootState, productId: string): number =>
  selectProductQuestionsData(state, productId)?.total ?? 0;

export function selectProductQuestionsHasNextPage(state: RootState, productId: string): boolean {
  const { total = 0, offset = 0, limit = 0 } = selectProductQuestionsData(state, productId) ?? {};
  return total > offset + limit;
}

export const selectIsPendingQuestionsPagination = ({ productQuestions }: RootState): boolean =>
  productQuestions.isPendingQuestionsPagination;

/** Why the last request for a product's questions failed; empty if it didn't. */
export function selectProductQuestionsFailure(
  { productQuestions }: RootState,
  productId: string,
): string {
  return reasonOf(own(productQuestions.failedProductQuestions, productId));
}

/** The state of a search. Results for a different text are ignored. */
export function selectProductQuestionsSearchResults(
  { productQuestions }: RootState,
  { id, text }: QuestionSearch,
): QuestionSearchState {
  const last = own(productQuestions.productQuestionsSearchResults, id);
  return last?.text === text ? last : NOT_ANSWERED;
}

/** A question with all its answers, if it has been opened. */
export const selectProductQuestionByIdDetails = (
  { productQuestions }: RootState,
  questionId: number,
): QuestionsModel | undefined => own(productQuestions.productQuestionDetails, String(questionId));

/** Why a question couldn't be loaded; empty if it could. */
export function selectProductQuestionFailure(
  { productQuestions }: RootState,
  questionId: number,
): string {
  return reasonOf(own(productQuestions.failedQuestionDetails, String(questionId)));
}

export const selectIsPendingResponseSubmit = ({ productQuestions }: RootState): boolean =>
  productQuestions.isPendingProductQuestionSubmit;
