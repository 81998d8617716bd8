import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { ArrayUtility } from '@/core/format/arrays';
import { reactions } from '@/core/store/reactions';
import type { CardAccountRewardsModel } from './models';
import { getCardAccountRewards, updateCardAccountGiftCardPreference } from './operations';

interface BankRewardsState {
  /** The customer is changing how the rewards are delivered. */
  cardAccountGiftCardPreferenceIsPending: boolean;
  /** By card id. */
  cardAccountRewards: Record<string, CardAccountRewardsModel>;
  /** The cards whose rewards are being read. */
  cardAccountRewardsIsPending: string[];
  error: HttpErrorResponseModel | null;
}

const initialState: BankRewardsState = {
  cardAccountGiftCardPreferenceIsPending: false,
  cardAccountRewards: {},
  cardAccountRewardsIsPending: [],
  error: null,
};

declare module '@/core/store/state' {
  interface RootState {
    bankRewards: BankRewardsState;
  }
}

const slice = createSlice({
  name: 'bankRewards',
  initialState,
  reducers: { clearBankRewardsState: () => initialState },
  extraReducers: reactions((on) => {
    on(getCardAccountRewards, { error: 'error' })
      .pending((state, cardId) => {
        const others = ArrayUtility.removeElement(cardId, state.cardAccountRewardsIsPending);
        state.cardAccountRewardsIsPending = [...others, cardId];
      })
      .fulfilled((state, rewards, cardId) => {
        state.cardAccountRewards[cardId] = rewards;
      })
      .settled((state, cardId) => {
        state.cardAccountRewardsIsPending = ArrayUtility.removeElement(
          cardId,
          state.cardAccountRewardsIsPending,
        );
      });
    on(updateCardAccountGiftCardPreference, {
      pending: 'cardAccountGiftCardPreferenceIsPending',
      error: 'error',
    });
  }),
});

export const { clearBankRewardsState } = slice.actions;
export const bankRewardsReducer = slice.reducer;
