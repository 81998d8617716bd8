/*
 * Holds the state of the rewards prompt and puts back the initial values when the shopper changes,
 * so that nothing carries over to the next one.
 */
import { createSlice } from '@reduxjs/toolkit';
import { shopperChanged } from '@/core/store/shopper';

const rewardsPromptState = { promptDismissedDate: null, showRewardsPrompt: true };
const rewardsPrompt = createSlice({
  name: 'rewardsPrompt',
  initialState: rewardsPromptState,
  reducers: {},
  extraReducers: (builder) => builder.addCase(shopperChanged, () => rewardsPromptState),
});

export const rewardsPromptReducer = rewardsPrompt.reducer;

/**
 * Adds the slice to the type of the shared state. The reducer must be registered under this same
 * key.
 */
declare module '@/core/store/state' {
  interface RootState {
    rewardsPrompt: typeof rewardsPromptState;
  }
}
