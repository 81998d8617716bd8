import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import type { CommentModel, ProductQuestionsModel } from './models';
import { getComments, getProductQuestions } from './operations';

interface ProductQuestionsState {
  /** All loaded pages of a product in one, by product id. */
  productQuestions: Record<string, ProductQuestionsModel>;
  isPendingProductQuestions: boolean;
}

const noQuestions: ProductQuestionsState = {
  productQuestions: {},
  isPendingProductQuestions: false,
};

const productQuestions = createSlice({
  name: 'productQuestions',
  initialState: noQuestions,
  reducers: {},
  extraReducers: reactions((on) => {
    on(getProductQuestions, { pending: 'isPendingProductQuestions' }).fulfilled(
      (state, page, { id }) => {
        state.productQuestions[id] = page;
      },
    );
  }),
});

interface CommentsState {
  error: HttpErrorResponseModel | null;
  /** The products whose comments are loading. */
  isPending: string[];
  commentsEntities: Record<string, CommentModel[]>;
}

const noComments: CommentsState = { error: null, isPending: [], commentsEntities: {} };

const comments = createSlice({
  name: 'comments',
  initialState: noComments,
  reducers: {},
  extraReducers: reactions((on) => {
    on(getComments, { error: 'error' })
      .pending((state, productId) => {
        if (!state.isPending.includes(productId)) state.isPending.push(productId);
      })
      .settled((state, productId) => {
        state.isPending = state.isPending.filter((id) => id !== productId);
      })
      .fulfilled((state, loaded, productId) => {
        state.commentsEntities[productId] = loaded;
      });
  }),
});

export const productQuestionsReducer = productQuestions.reducer;
export const commentsReducer = comments.reducer;

declare module '@/core/store/state' {
  interface RootState {
    productQuestions: ProductQuestionsState;
    comments: CommentsState;
  }
}
