import { createSlice } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import { shopperChanged } from '@/core/store/shopper';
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
  reducers: {
    clearShippingMethods(state) {
      state.applicableShippingMethods = [];
    },
  },
  extraReducers: reactions((on, builder) => {
    builder.addCase(shopperChanged, () => initialState);
    on(getShippingMethods, { pending: 'isPending' })
      .fulfilled((state, { applicableShippingMethods }) => {
        state.applicableShippingMethods = applicableShippingMethods;
      })
      .rejected((state) => {
        state.applicableShippingMethods = [];
      });
  }),
});

export const { clearShippingMethods } = slice.actions;
export const shippingMethodsReducer = slice.reducer;
