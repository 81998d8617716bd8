/*
 * Holds the wallet's part of the Redux store: the time its session is counted from, a rewards URL,
 * an error and a pending flag. Other code changes it through the two exported actions and reads it
 * under the wallet key that is added to RootState here.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { onShopperForgotten } from '@/core/store/shopper';

interface WalletState {
  /**
   * When the shopper last signed in or used the wallet, in epoch milliseconds. Null if the session
   * has ended.
   */
  sessionAuthTimestamp: number | null;
  digitalRewardsUrl: string | null;
  error: HttpErrorResponseModel | null;
  isPending: boolean;
}

const initialState: WalletState = {
  sessionAuthTimestamp: null,
  digitalRewardsUrl: null,
  error: null,
  isPending: false,
};

declare module '@/core/store/state' {
  interface RootState {
    wallet: WalletState;
  }
}

const slice = createSlice({
  name: 'wallet',
  initialState,
  reducers: {
    recordSessionAuth(state, { payload }: PayloadAction<number | null>) {
      state.sessionAuthTimestamp = payload;
    },
    resetQuorvelVisaUrls(state) {
      state.digitalRewardsUrl = null;
    },
  },
  // Returns the whole initial state instead of editing the draft, so a newly added field is reset
  // too.
  extraReducers: (builder) => onShopperForgotten(builder, { customer: () => initialState }),
});

export const { recordSessionAuth, resetQuorvelVisaUrls } = slice.actions;
export const walletReducer = slice.reducer;
