/*
 * Keeps two independent values about a rewards prompt: whether to show it and when it was
 * dismissed. Setting the date doesn't hide the prompt, so a caller that wants both must dispatch
 * both actions.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { onShopperForgotten } from '@/core/store/shopper';

interface RewardsPromptState {
  promptDismissedDate: string | null;
  showRewardsPrompt: boolean;
}

const initialState: RewardsPromptState = { promptDismissedDate: null, showRewardsPrompt: true };

/**
 * Adds the type of this state to `RootState`. The reducer still has to be registered under the
 * same key.
 */
declare module '@/core/store/state' {
  interface RootState {
    rewardsPrompt: RewardsPromptState;
  }
}

const slice = createSlice({
  name: 'rewardsPrompt',
  initialState,
  reducers: {
    setRewardsPromptDismissedDate(state, { payload }: PayloadAction<string>) {
      state.promptDismissedDate = payload;
    },
    setShowRewardsPrompt(state, { payload }: PayloadAction<boolean>) {
      state.showRewardsPrompt = payload;
    },
  },
  extraReducers: (builder) => onShopperForgotten(builder, { customer: () => initialState }),
});

export const { setRewardsPromptDismissedDate, setShowRewardsPrompt } = slice.actions;
export const rewardsPromptReducer = slice.reducer;
