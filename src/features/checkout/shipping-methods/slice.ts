/*
 * Keeps the list of shipping methods from the last response, and whether a new one is loading. The
 * list stays in place during a load, and readers are expected to check isPending before offering
 * it.
 */
import { createSlice } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { ShippingMethod } from './models';
import { getShippingMethods } from './operations';

interface ShippingMethodsState {
  isPending: boolean;
  /** From the last response. They must not be offered while a new list is loading. */
  applicableShippingMethods: ShippingMethod[];
}

const initialState: ShippingMethodsState = {
  isPending: false,
  applicableShippingMethods: [],
};

declare module '@/core/store/state' {
  interface RootState {
    shippingMethods: ShippingMethodsState;
  }
}

const slice = createSlice({
  name: 'shippingMethods',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    // Clearing the user state empties only the list and leaves isPending alone; the customer case
    // resets both.
    onShopperForgotten(builder, {
      userState: (state) => {
        state.applicableShippingMethods = [];
      },
      customer: () => initialState,
    });
    on(getShippingMethods, { pending: 'isPending' })
      .fulfilled((state, { applicableShippingMethods }) => {
        state.applicableShippingMethods = applicableShippingMethods;
      })
      .rejected((state) => {
        // After a failure the old list goes as well, since it may belong to an earlier address.
        state.applicableShippingMethods = [];
      });
  }),
});

export const shippingMethodsReducer = slice.reducer;
