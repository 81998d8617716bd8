/*
 * Holds the shopper's gift cards and reacts to the operations that load, add, remove and merge
 * them. A load replaces ids and entities together, since the selectors join the two. A merge
 * adjusts the balances in place, while adding and deleting only track their progress here, so the
 * list itself changes with the next load. The numbers of recently added cards are kept separately,
 * because they can be known before the cards are loaded.
 */
import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { sumAmounts } from '@/core/format/money';
import { reuseEqual } from '@/core/records/reuseEqual';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { GiftCardHistoryModel, GiftCardModel } from './models';
import {
  addGiftCard,
  deleteGiftCard,
  getGiftCardHistory,
  getGiftCards,
  mergeGiftCards,
  updatePrimaryGiftCard,
} from './operations';

interface GiftCardsState {
  /** Why the last card couldn't be added. */
  error: HttpErrorResponseModel | null;
  /**
   * Shared by loading, adding, deleting and merging, so it doesn't tell which of them is running.
   */
  isPending: boolean;
  /** The primary card first, then the others in the server's order. */
  ids: string[];
  entities: Record<string, GiftCardModel>;
  /** The cards that were added one after the other, until the shopper closes their summary. */
  recentlyUploadedGiftCardNumbers: string[];
  /** By card number. */
  giftCardHistory: Record<string, GiftCardHistoryModel>;
  isPendingPrimaryCardUpdate: boolean;
}

const initialState: GiftCardsState = {
  error: null,
  isPending: false,
  ids: [],
  entities: {},
  recentlyUploadedGiftCardNumbers: [],
  giftCardHistory: {},
  isPendingPrimaryCardUpdate: false,
};

declare module '@/core/store/state' {
  interface RootState {
    giftCards: GiftCardsState;
  }
}

const slice = createSlice({
  name: 'giftCards',
  initialState,
  reducers: {
    addRecentlyUploadedGiftCardNumber(state, { payload }: PayloadAction<string>) {
      state.recentlyUploadedGiftCardNumbers.push(payload);
    },
    clearRecentlyUploadedGiftCardNumbers(state) {
      state.recentlyUploadedGiftCardNumbers = [];
    },
    clearGiftCardError(state) {
      state.error = null;
    },
  },
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, {
      // This reset keeps the recently added numbers, whereas the one for leftovers clears them
      // too.
      userState: ({ recentlyUploadedGiftCardNumbers }) => ({
        ...initialState,
        recentlyUploadedGiftCardNumbers,
      }),
      leftovers: () => initialState,
    });

    on(getGiftCards, { pending: 'isPending' }).fulfilled((state, cards) => {
      // Copies the list first, because sort changes its array in place. The sort is stable, so
      // cards of equal rank keep the server's order: a, b (primary), c becomes b, a, c.
      const primaryFirst = [...cards].sort((a, b) => Number(b.isPrimary) - Number(a.isPrimary));
      state.ids = primaryFirst.map(({ id }) => id);
      // original returns the plain entities from before this action instead of Immer's drafts, so
      // that reuseEqual is given the real objects held in the store.
      const held = original(state)?.entities;
      // The record is built anew from the answer, so a card that the server no longer lists
      // disappears.
      state.entities = Object.fromEntries(
        cards.map((card) => [card.id, reuseEqual(held, card.id, card)]),
      );
    });
    // Adding a card is the one operation here that fills the error field, from which
    // selectGiftCardErrorMessage takes its text.
    on(addGiftCard, { pending: 'isPending', error: 'error' });
    on(deleteGiftCard, { pending: 'isPending' });
    // Works from the card numbers the operation was called with, the first being the target, and
    // ignores the answer. With 10 on the target and 5 and 3 on the sources, the target ends at 18
    // and the sources at 0.
    on(mergeGiftCards, { pending: 'isPending' }).fulfilled(
      ({ entities }, _, [target, ...sources]) => {
        const cards = Object.values(entities);
        const kept = cards.find(({ number }) => number === target);
        // Without the target in the store there is nowhere to add the balances, so the sources
        // keep theirs.
        if (!kept) return;
        for (const card of cards.filter(({ number }) => sources.includes(number))) {
          // Add before clearing the source, or its balance would be lost. Both cards are Immer
          // drafts, so these assignments produce a new state.
          kept.balance = sumAmounts(kept.balance ?? 0, card.balance ?? 0);
          card.balance = 0;
        }
      },
    );
    on(updatePrimaryGiftCard, { pending: 'isPendingPrimaryCardUpdate' });
    on(getGiftCardHistory).fulfilled((state, history, cardNumber) => {
      state.giftCardHistory[cardNumber] = history;
    });
  }),
});

export const {
  addRecentlyUploadedGiftCardNumber,
  clearRecentlyUploadedGiftCardNumbers,
  clearGiftCardError,
} = slice.actions;
export const giftCardsReducer = slice.reducer;
