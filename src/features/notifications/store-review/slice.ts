/*
 * Holds whether the store review prompt is showing and what to run after a thumbs-down.
 * `displayReviewPrompt` sets both together and `closeReviewPrompt` clears both, so a callback
 * doesn't outlast its prompt.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface StoreReviewState {
  /** The prompt has been asked for and not been closed yet. */
  shouldShow: boolean;
  /** What follows a thumbs-down. */
  actionCallback?: () => void;
  error: null;
}

const initialState: StoreReviewState = { shouldShow: false, error: null };

const slice = createSlice({
  name: 'storeReview',
  initialState,
  reducers: {
    displayReviewPrompt(state, { payload }: PayloadAction<{ actionCallback?: () => void }>) {
      state.shouldShow = true;
      // Also replaces an earlier callback with undefined if the new request brings none.
      state.actionCallback = payload.actionCallback;
    },
    closeReviewPrompt(state) {
      state.shouldShow = false;
      state.actionCallback = undefined;
    },
  },
});

export const { displayReviewPrompt, closeReviewPrompt } = slice.actions;
export const storeReviewReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    storeReview: StoreReviewState;
  }
}
