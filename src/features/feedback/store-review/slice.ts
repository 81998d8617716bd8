import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { shopperChanged } from '@/core/store/shopper';

interface StoreReviewState {
  /** The prompt has been asked for and not been closed yet. */
  shouldShow: boolean;
  /** What follows a thumbs-down. */
  actionCallback?: () => void;
}

const initialState: StoreReviewState = { shouldShow: false };

const slice = createSlice({
  name: 'storeReview',
  initialState,
  reducers: {
    displayReviewPrompt(state, { payload }: PayloadAction<{ actionCallback?: () => void }>) {
      state.shouldShow = true;
      state.actionCallback = payload.actionCallback;
    },
    closeReviewPrompt: () => initialState,
  },
  // Only the customer who has ordered is asked.
  extraReducers: (builder) => builder.addCase(shopperChanged, () => initialState),
});

export const { displayReviewPrompt, closeReviewPrompt } = slice.actions;
export const storeReviewReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    storeReview: StoreReviewState;
  }
}
