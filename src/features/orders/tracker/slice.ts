/*
 * Remembers which order the shopper has set out for. One action sets or clears it, and it falls
 * back to the initial state when the customer is forgotten.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { onShopperForgotten } from '@/core/store/shopper';

interface OrderTrackerState {
  /** The order that the shopper is on their way to pick up. */
  orderNumber: string | null;
}

const initialState: OrderTrackerState = { orderNumber: null };

/**
 * Adds the slice to the type of the root state only. The reducer has to be mounted under the same
 * key, `orderTracker`.
 */
declare module '@/core/store/state' {
  interface RootState {
    orderTracker: OrderTrackerState;
  }
}

const orderTrackerSlice = createSlice({
  name: 'orderTracker',
  initialState,
  reducers: {
    // Null means that the shopper isn't on the way for any order.
    setOnWayForOrder(state, { payload }: PayloadAction<string | null>) {
      state.orderNumber = payload;
    },
  },
  extraReducers: (builder) => onShopperForgotten(builder, { customer: () => initialState }),
});

export const { setOnWayForOrder } = orderTrackerSlice.actions;
export const orderTrackerReducer = orderTrackerSlice.reducer;
