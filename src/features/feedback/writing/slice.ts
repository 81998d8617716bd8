/*
 * Tracks the request of `submitFeedback`: whether it is pending and its error. The slice has no
 * actions of its own, but follows the operation and is reset when a shopper's drafts are
 * forgotten. The operation reads `isPending` before it starts, so a second one is refused while
 * the flag is set.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { RootState } from '@/core/store/state';
import { submitFeedback } from './operations';

interface AppFeedbackState {
  error: HttpErrorResponseModel | null;
  isPending: boolean;
}

const initialState: AppFeedbackState = { error: null, isPending: false };

const slice = createSlice({
  name: 'appFeedback',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, { drafts: () => initialState });
    on(submitFeedback, { pending: 'isPending', error: 'error' });
  }),
});

export const appFeedbackReducer = slice.reducer;

export const selectIsPendingAppFeedback = ({ appFeedback }: RootState) => appFeedback.isPending;

declare module '@/core/store/state' {
  interface RootState {
    appFeedback: AppFeedbackState;
  }
}
