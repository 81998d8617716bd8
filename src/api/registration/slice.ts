/*
 * Tracks whether a sign-up is running and keeps its last error. Both ways to sign up share one
 * flag and one error, so the state doesn't tell which of them failed. Forgetting the customer
 * resets both.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import { enrollUser, registerUser } from './operations';

interface RegistrationState {
  /** The last error. A later success doesn't clear it. */
  error: HttpErrorResponseModel | null;
  isPending: boolean;
}

const initialState: RegistrationState = { error: null, isPending: false };

const slice = createSlice({
  name: 'registration',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, { customer: () => initialState });
    for (const operation of [enrollUser, registerUser]) {
      on(operation, { pending: 'isPending' }).rejected((state, error) => {
        // A rejection can come without an error. It then replaces an earlier error with null.
        state.error = error ?? null;
      });
    }
  }),
});

export const registrationReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    registration: RegistrationState;
  }
}
