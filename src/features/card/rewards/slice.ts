/*
 * Keeps the rewards of each card together with the progress of loading them and of changing the
 * delivery method. A load moves a card id through the lists: it is pending first, and afterwards
 * either its rewards are stored or the id is marked as missed. Cards are tracked separately, so
 * one failure leaves the others alone.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { ArrayUtility } from '@/core/records/arrays';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { CardAccountRewardsModel } from './models';
import { getCardAccountRewards, updateCardAccountGiftCardPreference } from './operations';

interface BankRewardsState {
  /** Whether the delivery method is being changed. */
  cardAccountGiftCardPreferenceIsPending: boolean;
  /** By card id. */
  cardAccountRewards: Record<string, CardAccountRewardsModel>;
  /** The ids of cards whose rewards are loading. */
  cardAccountRewardsIsPending: string[];
  /** The ids of cards whose rewards failed to load the last time. */
  cardAccountRewardsMissed: string[];
  /**
   * Shared by both operations, so it doesn't tell which of them failed.
   */
  error: HttpErrorResponseModel | null;
}

const initialState: BankRewardsState = {
  cardAccountGiftCardPreferenceIsPending: false,
  cardAccountRewards: {},
  cardAccountRewardsIsPending: [],
  cardAccountRewardsMissed: [],
  error: null,
};

declare module '@/core/store/state' {
  interface RootState {
    /**
     * Only declares the type. The reducer has to be mounted under this same key for the selectors
     * to find the state.
     */
    bankRewards: BankRewardsState;
  }
}

const slice = createSlice({
  name: 'bankRewards',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    // Drops everything at once, including points and ids of cards that belong to the previous
    // customer.
    onShopperForgotten(builder, { userState: () => initialState });
    on(getCardAccountRewards, { error: 'error' })
      .pending((state, cardId) => {
        // Removing the id before adding it keeps it from being listed twice when a card is loaded
        // again.
        const others = ArrayUtility.removeElement(cardId, state.cardAccountRewardsIsPending);
        state.cardAccountRewardsIsPending = [...others, cardId];
        // A new attempt clears the earlier failure, so the error makes way for the loading state.
        state.cardAccountRewardsMissed = state.cardAccountRewardsMissed.filter(
          (missed) => missed !== cardId,
        );
      })
      .fulfilled((state, rewards, cardId) => {
        state.cardAccountRewards[cardId] = rewards;
      })
      .rejected((state, _, cardId) => {
        // Rewards from an earlier load are left in place and remain visible.
        state.cardAccountRewardsMissed.push(cardId);
      })
      .settled((state, cardId) => {
        state.cardAccountRewardsIsPending = ArrayUtility.removeElement(
          cardId,
          state.cardAccountRewardsIsPending,
        );
      });
    // The new setting isn't stored here: selectors read it from the customer's account.
    on(updateCardAccountGiftCardPreference, {
      pending: 'cardAccountGiftCardPreferenceIsPending',
      error: 'error',
    });
  }),
});

export const bankRewardsReducer = slice.reducer;
