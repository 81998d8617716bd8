import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { RootState } from '@/core/store/state';
import type { HttpErrorResponseModel } from './requestError';

const FOLLOWED = ['submitOrder', 'finalizePayPalPayment'] as const;

/** The type string of an operation whose last error is stored. */
export type FollowedOperation = (typeof FOLLOWED)[number];

interface ErrorsState {
  errors: Partial<Record<FollowedOperation, HttpErrorResponseModel | null>>;
  /** A request has timed out, and the shopper hasn't been told yet. */
  hasConnectionError: boolean;
}

const initialState: ErrorsState = { errors: {}, hasConnectionError: false };

const slice = createSlice({
  name: 'errors',
  initialState,
  reducers: {
    setConnectionError(state) {
      state.hasConnectionError = true;
    },
    clearConnectionError(state) {
      state.hasConnectionError = false;
    },
    clearUserErrorsState(state) {
      state.hasConnectionError = false;
    },
    clearError({ errors }, { payload }: PayloadAction<FollowedOperation>) {
      errors[payload] = null;
    },
  },
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, {
      customer: (state) => {
        state.errors = {};
      },
    });
    for (const type of FOLLOWED) {
      on(type)
        .pending(({ errors }) => {
          errors[type] = null;
        })
        .rejected(({ errors }, error) => {
          errors[type] = error ?? null;
        });
    }
  }),
});

export const { setConnectionError, clearConnectionError, clearUserErrorsState, clearError } =
  slice.actions;
export const errorsReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    errors: ErrorsState;
  }
}

export const selectHasConnectionError = (state: RootState): boolean =>
  state.errors.hasConnectionError;
