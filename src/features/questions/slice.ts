import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { reactions } from '@/core/store/reactions';
import type { FoundQuestionModel, ProductQuestionsModel, QuestionsModel } from './models';
import {
  getProductQuestionById,
  getProductQuestionSearchResults,
  getProductQuestions,
  paginateProductQuestions,
  submitAnswerReply,
  submitAnswerToQuestion,
  submitProductQuestion,
} from './operations';
import { PAGE_SIZE } from './pages';

/** The last search for a product, with its results or error. */
export interface QuestionSearchState {
  text: string;
  results?: FoundQuestionModel[];
  failure?: HttpErrorResponseModel;
}

interface ProductQuestionsState {
  /** All loaded pages by product id, merged into one. */
  productQuestions: Record<string, ProductQuestionsModel>;
  /** Why the next page couldn't be loaded, or the first one if there is none yet. By product id. */
  failedProductQuestions: Record<string, HttpErrorResponseModel>;
  isPendingProductQuestions: boolean;
  isPendingQuestionsPagination: boolean;
  /** By product id. */
  productQuestionsSearchResults: Record<string, QuestionSearchState>;
  /** Questions that have been opened, by their id. */
  productQuestionDetails: Record<string, QuestionsModel>;
  /** Why a question couldn't be opened the last time, by its id. */
  failedQuestionDetails: Record<string, HttpErrorResponseModel>;
  /** Whether a question, answer or reply is being sent. */
  isPendingProductQuestionSubmit: boolean;
}

const initialState: ProductQuestionsState = {
  productQuestions: {},
  failedProductQuestions: {},
  isPendingProductQuestions: false,
  isPendingQuestionsPagination: false,
  productQuestionsSearchResults: {},
  productQuestionDetails: {},
  failedQuestionDetails: {},
  isPendingProductQuestionSubmit: false,
};

const slice = createSlice({
  name: 'productQuestions',
  initialState,
  reducers: {},
  extraReducers: reactions((on) => {
    on(getProductQuestions, { pending: 'isPendingProductQuestions' })
      .pending(({ productQuestions, failedProductQuestions }, { id }) => {
        // If a list is already shown, the error belongs to its next page.
        if (!own(productQuestions, id)) delete failedProductQuestions[id];
      })
      .fulfilled(({ productQuestions, failedProductQuestions }, page, { id }) => {
        productQuestions[id] = page;
        delete failedProductQuestions[id];
      })
      .rejected(({ productQuestions, failedProductQuestions }, failure, { id }) => {
        if (failure && !own(productQuestions, id)) failedProductQuestions[id] = failure;
      });
    on(paginateProductQuestions, { pending: 'isPendingQuestionsPagination' })
      .pending(({ failedProductQuestions }, { id }) => {
        delete failedProductQuestions[id];
      })
      .fulfilled(({ productQuestions }, page, { id, offset }) => {
        const shown = own(productQuestions, id);
        // If the product was reloaded in the meantime, the list starts with the first page again.
        if (shown && offset !== shown.offset + PAGE_SIZE) return;
        productQuestions[id] = {
          ...page,
          questions: [...(shown?.questions ?? []), ...page.questions],
        };
      })
      .rejected(({ failedProductQuestions }, failure, { id }) => {
        if (failure) failedProductQuestions[id] = failure;
      });
    on(getProductQuestionSearchResults)
      .pending(({ productQuestionsSearchResults }, { id, text }) => {
        productQuestionsSearchResults[id] = { text };
      })
      .fulfilled(({ productQuestionsSearchResults }, { results }, { id, text }) => {
        if (own(productQuestionsSearchResults, id)?.text !== text) return;
        productQuestionsSearchResults[id] = { text, results };
      })
      .rejected(({ productQuestionsSearchResults }, failure, { id, text }) => {
        if (own(productQuestionsSearchResults, id)?.text !== text) return;
        productQuestionsSearchResults[id] = { text, failure };
      });
    on(getProductQuestionById)
      .pending(({ failedQuestionDetails }, id) => {
        delete failedQuestionDetails[id];
      })
      .fulfilled(({ productQuestionDetails }, question, id) => {
        productQuestionDetails[id] = question;
      })
      .rejected(({ failedQuestionDetails }, failure, id) => {
        if (failure) failedQuestionDetails[id] = failure;
      });
    for (const submit of [submitProductQuestion, submitAnswerToQuestion, submitAnswerReply]) {
      on(submit, { pending: 'isPendingProductQuestionSubmit' });
    }
  }),
});

export const productQuestionsReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    productQuestions: ProductQuestionsState;
  }
}
