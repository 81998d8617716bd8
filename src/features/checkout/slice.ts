/*
 * Defines a shipping methods state with a single action, which puts back the starting object: no
 * error, nothing pending and an empty list.
 */
import { createSlice } from '@reduxjs/toolkit';

const shippingMethodsState = { error: null, isPending: false, applicableShippingMethods: [] };
const shippingMethods = createSlice({
  name: 'shippingMethods',
  initialState: shippingMethodsState,
  reducers: { clearShippingMethods: () => shippingMethodsState },
});

export const { clearShippingMethods } = shippingMethods.actions;
export const shippingMethodsReducer = shippingMethods.reducer;

declare module '@/core/store/state' {
  interface RootState {
    shippingMethods: typeof shippingMethodsState;
  }
}
