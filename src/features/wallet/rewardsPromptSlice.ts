import { createSlice } from '@reduxjs/toolkit';

const rewardsPromptState = { promptDismissedDate: null, showRewardsPrompt: true };
const rewardsPrompt = createSlice({
  name: 'rewardsPrompt',
  initialState: rewardsPromptState,
  reducers: {},
});

export const rewardsPromptReducer = rewardsPrompt.reducer;

declare module '@/core/store/state' {
  interface RootState {
    rewardsPrompt: typeof rewardsPromptState;
  }
}
