/*
 * Builds three small reducers, each with its initial state in a constant whose type also describes
 * its part of RootState. The first has no actions, while the other two each have one that puts the
 * constant back.
 */
import { createSlice } from '@reduxjs/toolkit';

const reviewsState = { error: null, isPending: false };
export const reviewsReducer = createSlice({
  name: 'reviews',
  initialState: reviewsState,
  reducers: {},
}).reducer;

const productReviewsState = { error: null, isPending: false };
/**
 * Returning the constant replaces the whole state, so error and isPending start over together.
 */
export const { actions: { clearProductReviewsState }, reducer: productReviewsReducer } = createSlice({
  name: 'productReviews',
  initialState: productReviewsState,
  reducers: { clearProductReviewsState: () => productReviewsState },
});

const turnToInteractionsState = { entities: {} as Record<string, string[]> };
export const { actions: { clearTurnToInteractionsState }, reducer: turnToInteractionsReducer } = createSlice({
  name: 'turnToInteractions',
  initialState: turnToInteractionsState,
  reducers: { clearTurnToInteractionsState: () => turnToInteractionsState },
});

declare module '@/core/store/state' {
  interface RootState {
    reviews: typeof reviewsState;
    productReviews: typeof productReviewsState;
    turnToInteractions: typeof turnToInteractionsState;
  }
}
