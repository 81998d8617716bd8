/*
 * Holds what the app knows about returns: the returnable items of each order, one short product
 * list, and the progress and last error of the requests. The operations drive it: reactions ties
 * each one to a pending flag and to the shared error field, and the handlers here store the data
 * that comes back.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { AvailableItemsToReturnModel, ProductReturnsModel } from './models';
import {
  getAvailableItemsToReturn,
  getOrderProductsToReturn,
  returnOrder,
  submitReturns,
} from './operations';

interface ReturnsState {
  error: HttpErrorResponseModel | null;
  /**
   * Shared by both loading operations, so it doesn't tell which of them is running.
   */
  isPendingOrderProductsToReturn: boolean;
  /** By order number. */
  returnItems: Record<string, AvailableItemsToReturnModel>;
  products: ProductReturnsModel | null;
  isPendingReturnOrder: boolean;
  isPendingSubmit: boolean;
}

const initialState: ReturnsState = {
  error: null,
  isPendingOrderProductsToReturn: false,
  returnItems: {},
  products: null,
  isPendingReturnOrder: false,
  isPendingSubmit: false,
};

const returns = createSlice({
  name: 'returns',
  initialState,
  reducers: {
    clearReturnsErrorState(state) {
      state.error = null;
    },
  },
  extraReducers: reactions((on, builder) => {
    // All of this belongs to one shopper, so the whole state is reset and not just some fields.
    onShopperForgotten(builder, { customer: () => initialState });
    on(getAvailableItemsToReturn, {
      pending: 'isPendingOrderProductsToReturn',
      error: 'error',
    }).fulfilled((state, items, { payload }) => {
      // The response doesn't name its order, so the key comes from the request.
      state.returnItems[payload.orderNumber] = items;
    });
    on(getOrderProductsToReturn, {
      pending: 'isPendingOrderProductsToReturn',
      error: 'error',
    })
      .pending((state) => {
        // Cleared at the start, so a failed request leaves null and not the products of an earlier
        // order.
        state.products = null;
      })
      .fulfilled((state, products) => {
        state.products = products;
      });
    // The two sending operations store no data here, only their flag and error.
    on(returnOrder, { pending: 'isPendingReturnOrder', error: 'error' });
    on(submitReturns, { pending: 'isPendingSubmit', error: 'error' });
  }),
});

export const { clearReturnsErrorState } = returns.actions;
export const returnsReducer = returns.reducer;

/**
 * Declaration merging adds the slice to the shared state type, which lets the selectors read
 * returns with its type.
 */
declare module '@/core/store/state' {
  interface RootState {
    returns: ReturnsState;
  }
}
