/*
 * Keeps loaded comments in the store by product id, with the ids still loading and an error. It
 * has no actions of its own: the state changes as `getComments` runs, and the argument of that
 * operation tells which product is meant.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { withOne, without } from '@/core/records/ids';
import { own } from '@/core/records/own';
import { reactions } from '@/core/store/reactions';
import type { RootState } from '@/core/store/state';
import { type CommentModel, getComments } from './operations';

interface CommentsState {
  error: HttpErrorResponseModel | null;
  /** The ids of products whose comments are loading. */
  isPending: string[];
  commentsEntities: Record<string, CommentModel[]>;
}

const initialState: CommentsState = { error: null, isPending: [], commentsEntities: {} };

const slice = createSlice({
  name: 'comments',
  initialState,
  reducers: {},
  extraReducers: reactions((on) => {
    on(getComments, { error: 'error' })
      .pending((state, productId) => {
        state.isPending = withOne(state.isPending, productId);
      })
      .settled((state, productId) => {
        state.isPending = without(state.isPending, productId);
      })
      .fulfilled((state, loaded, productId) => {
        // Replaces the product's whole list, so loading again doesn't add duplicates.
        state.commentsEntities[productId] = loaded;
      });
  }),
});

export const commentsReducer = slice.reducer;

/**
 * One shared array, so that a product without comments gives the same reference every time and
 * doesn't make components render again.
 */
const NO_COMMENTS: CommentModel[] = [];

export const selectComments = ({ comments }: RootState, productId: string): CommentModel[] =>
  own(comments.commentsEntities, productId) ?? NO_COMMENTS;

declare module '@/core/store/state' {
  interface RootState {
    comments: CommentsState;
  }
}
