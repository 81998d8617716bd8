import { createSlice } from '@reduxjs/toolkit';

const returnsState = { error: null, returnItemsObject: null };
const returns = createSlice({ name: 'returns', initialState: returnsState, reducers: {} });

export const returnsReducer = returns.reducer;

declare module '@/core/store/state' {
  interface RootState {
    returns: typeof returnsState;
  }
}
