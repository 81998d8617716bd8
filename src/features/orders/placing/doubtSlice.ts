/*
 * Keeps the orders whose outcome is unknown, and a flag for one that turned out to be placed.
 * Actions from `ordersInDoubt` set both, and `foundOrderShown` lowers the flag again.
 */
import { createSlice } from '@reduxjs/toolkit';
import { onShopperForgotten } from '@/core/store/shopper';
import { type OrderInDoubt, orderFound, ordersInDoubtChanged } from './ordersInDoubt';

interface OrderInDoubtState {
  /** The current shopper's orders, oldest first. */
  orders: OrderInDoubt[];
  /** An order turned out to be placed, and its confirmation hasn't been opened yet. */
  isFound: boolean;
}

const initialState: OrderInDoubtState = { orders: [], isFound: false };

const slice = createSlice({
  name: 'orderInDoubt',
  initialState,
  reducers: {
    foundOrderShown(state) {
      state.isFound = false;
    },
  },
  extraReducers: (builder) => {
    // Neither the orders nor the flag may be carried over to the next shopper.
    onShopperForgotten(builder, { customer: () => initialState });
    builder
      .addCase(ordersInDoubtChanged, (state, { payload }) => {
        // Replaces the whole list, so the payload must contain every order that is still in doubt,
        // oldest first.
        state.orders = payload;
      })
      .addCase(orderFound, (state) => {
        state.isFound = true;
      });
  },
});

export const { foundOrderShown } = slice.actions;
export const orderInDoubtReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    orderInDoubt: OrderInDoubtState;
  }
}
