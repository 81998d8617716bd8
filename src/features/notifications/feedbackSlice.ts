/*
 * Provides a state that no action changes: `shopperChanged` puts back the same initial object.
 */
import { createSlice } from '@reduxjs/toolkit';
import { shopperChanged } from '@/core/store/shopper';

const appFeedbackState = { error: null, isPending: false };
const appFeedback = createSlice({
  name: 'appFeedback',
  initialState: appFeedbackState,
  reducers: {},
  extraReducers: (builder) => builder.addCase(shopperChanged, () => appFeedbackState),
});

export const appFeedbackReducer = appFeedback.reducer;

/**
 * Adds the state to the shared `RootState` type, so selectors can read it.
 */
declare module '@/core/store/state' {
  interface RootState {
    appFeedback: typeof appFeedbackState;
  }
}
