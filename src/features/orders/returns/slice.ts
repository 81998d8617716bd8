import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { shopperChanged } from '@/core/store/shopper';
import type { AvailableItemsToReturnModel } from './models';
import { getAvailableItemsToReturn, submitReturns } from './operations';

interface ReturnsState {
  error: HttpErrorResponseModel | null;
  isPendingOrderProductsToReturn: boolean;
  /** Of the order that was asked about last. */
  returnItemsObject: AvailableItemsToReturnModel | null;
  isPendingSubmit: boolean;
}

const initialState: ReturnsState = {
  error: null,
  isPendingOrderProductsToReturn: false,
  returnItemsObject: null,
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
    on(getAvailableItemsToReturn, { pending: 'isPendingOrderProductsToReturn', error: 'error' })
      .pending((state) => {
        state.returnItemsObject = null;
      })
      .fulfilled((state, items) => {
        state.returnItemsObject = items;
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
