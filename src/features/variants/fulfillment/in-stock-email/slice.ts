/*
 * Remembers the SKUs for which the shopper has asked for an email, so that the form can say so
 * when it is shown again. The list is emptied when the shopper is forgotten.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { onShopperForgotten } from '@/core/store/shopper';
import type { RootState } from '@/core/store/state';

interface NotificationSignUpsState {
  /** The SKUs for which the shopper has requested an email. */
  signedUpSkus: string[];
}

const noSignUps: NotificationSignUpsState = { signedUpSkus: [] };

const notificationSignUps = createSlice({
  name: 'notificationSignUps',
  initialState: noSignUps,
  reducers: {
    // Pushing is fine because Redux Toolkit passes a draft. A SKU that is already in the list
    // isn't added twice.
    addSignedUpSku({ signedUpSkus }, { payload }: PayloadAction<string>) {
      if (!signedUpSkus.includes(payload)) signedUpSkus.push(payload);
    },
    removeSignedUpSku(state, { payload }: PayloadAction<string>) {
      // The filter makes a new array, so it is assigned to the state. An unknown SKU changes
      // nothing in the contents.
      state.signedUpSkus = state.signedUpSkus.filter((id) => id !== payload);
    },
  },
  extraReducers: (builder) => onShopperForgotten(builder, { userState: () => noSignUps }),
});

export const { addSignedUpSku, removeSignedUpSku } = notificationSignUps.actions;
export const notificationSignUpsReducer = notificationSignUps.reducer;

/**
 * Adds this part to the type of the whole state. The reducer has to be mounted under the same key
 * for the selectors to work.
 */
declare module '@/core/store/state' {
  interface RootState {
    notificationSignUps: NotificationSignUpsState;
  }
}

export const selectSignedUpSkus = (state: RootState) => state.notificationSignUps.signedUpSkus;

export const selectIsSkuSignedUp = (state: RootState, sku: string): boolean =>
  selectSignedUpSkus(state).includes(sku);
