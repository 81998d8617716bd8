/*
 * Holds whether the review prompt is open, together with the callback of the code that opened it.
 * Opening sets both fields. Closing, or a change of customer, goes back to the initial state, so a
 * callback doesn't outlive its prompt.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { onShopperForgotten } from '@/core/store/shopper';

interface StoreReviewState {
  /** Whether the prompt is open. */
  shouldShow: boolean;
  /** Called after a thumbs-down. */
  actionCallback?: () => void;
}

const initialState: StoreReviewState = { shouldShow: false };

const slice = createSlice({
  name: 'storeReview',
  initialState,
  reducers: {
    displayReviewPrompt(state, { payload }: PayloadAction<{ actionCallback?: () => void }>) {
      state.shouldShow = true;
      // Overwrites the last callback even if the payload has none.
      state.actionCallback = payload.actionCallback;
    },
    closeReviewPrompt: () => initialState,
  },
  // Close the prompt if another customer signs in.
  extraReducers: (builder) => onShopperForgotten(builder, { customer: () => initialState }),
});

export const { displayReviewPrompt, closeReviewPrompt } = slice.actions;
export const storeReviewReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    storeReview: StoreReviewState;
  }
}
