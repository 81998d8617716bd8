import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { shopperChanged } from '@/core/store/shopper';
import type { AvailableItemsToReturnModel } from './models';
import { getAvailableItemsToReturn, submitReturns } from './operations';

interface ReturnsState {
  error: HttpErrorResponseModel | null;
  isPendingOrderProductsToReturn: boolean;
  /** By the number of the order. */
  returnItems: Record<string, AvailableItemsToReturnModel>;
  isPendingSubmit: boolean;
}

const initialState: ReturnsState = {
  error: null,
  isPendingOrderProductsToReturn: false,
  returnItems: {},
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
    builder.addCase(shopperChanged, () => initialState);
    on(getAvailableItemsToReturn, {
      pending: 'isPendingOrderProductsToReturn',
      error: 'error',
    }).fulfilled((state, items, { payload }) => {
      state.returnItems[payload.orderNumber] = items;
    });
    on(submitReturns, { pending: 'isPendingSubmit', error: 'error' });
  }),
});

export const { clearReturnsErrorState } = returns.actions;
export const returnsReducer = returns.reducer;

declare module '@/core/store/state' {
  interface RootState {
    returns: ReturnsState;
  }
}
