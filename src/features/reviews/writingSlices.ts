/*
 * Defines three small slices of the store and adds their state to `RootState`. Each keeps its
 * initial state in a constant that its reset returns, and only the reducers, two clearing actions
 * and the types leave the module.
 */
import { createSlice } from '@reduxjs/toolkit';
import { shopperChanged } from '@/core/store/shopper';

const reviewsState = { error: null, isPending: false };
const reviews = createSlice({
  name: 'reviews',
  initialState: reviewsState,
  reducers: {},
  // Returns the constant itself, so a reset of untouched state keeps the same reference and causes
  // no change for selectors.
  extraReducers: (builder) => builder.addCase(shopperChanged, () => reviewsState),
});

const productReviewsState = { error: null, isPending: false };
const productReviews = createSlice({
  name: 'productReviews',
  initialState: productReviewsState,
  reducers: { clearProductReviewsState: () => productReviewsState },
});

const turnToInteractionsState = { entities: {} as Record<string, string[]> };
const turnToInteractions = createSlice({
  name: 'turnToInteractions',
  initialState: turnToInteractionsState,
  reducers: { clearTurnToInteractionsState: () => turnToInteractionsState },
});

export const reviewsReducer = reviews.reducer;
export const { clearProductReviewsState } = productReviews.actions;
export const productReviewsReducer = productReviews.reducer;
export const { clearTurnToInteractionsState } = turnToInteractions.actions;
export const turnToInteractionsReducer = turnToInteractions.reducer;

declare module '@/core/store/state' {
  interface RootState {
    reviews: typeof reviewsState;
    productReviews: typeof productReviewsState;
    turnToInteractions: typeof turnToInteractionsState;
  }
}
