/*
 * Keeps the returns state and puts it back to its initial value when the shopper changes, so
 * nothing carries over to the next one.
 */
import { createSlice } from '@reduxjs/toolkit';
import { shopperChanged } from '@/core/store/shopper';

const returnsState = { error: null, returnItemsObject: null };
const returns = createSlice({
  name: 'returns',
  initialState: returnsState,
  reducers: {},
  extraReducers: (builder) => builder.addCase(shopperChanged, () => returnsState),
});

export const returnsReducer = returns.reducer;

/**
 * Adds the key to the shared RootState type, so it must match the key the reducer is mounted
 * under.
 */
declare module '@/core/store/state' {
  interface RootState {
    returns: typeof returnsState;
  }
}
