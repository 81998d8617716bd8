import { createSlice } from '@reduxjs/toolkit';

const appFeedbackState = { error: null, isPending: false };
const appFeedback = createSlice({
  name: 'appFeedback',
  initialState: appFeedbackState,
  reducers: {},
});

export const appFeedbackReducer = appFeedback.reducer;

declare module '@/core/store/state' {
  interface RootState {
    appFeedback: typeof appFeedbackState;
  }
}
