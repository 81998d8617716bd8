/*
 * Adds a `completeTheLook` entry to the root state's type, and a reducer without cases, which
 * keeps its initial state.
 */
import { createSlice } from '@reduxjs/toolkit';

const completeTheLookState = { error: null, isPending: false };
const completeTheLook = createSlice({
  name: 'completeTheLookProduct',
  initialState: completeTheLookState,
  reducers: {},
});

export const completeTheLookReducer = completeTheLook.reducer;

declare module '@/core/store/state' {
  interface RootState {
    completeTheLook: typeof completeTheLookState;
  }
}
