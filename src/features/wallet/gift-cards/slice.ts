import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import type { GiftCardModel } from './models';
import { getGiftCards } from './operations';

interface GiftCardsState {
  error: HttpErrorResponseModel | null;
  isPending: boolean;
  /** The primary card first, then the others in the server's order. */
  ids: string[];
  entities: Record<string, GiftCardModel>;
}

const initialState: GiftCardsState = { error: null, isPending: false, ids: [], entities: {} };

declare module '@/core/store/state' {
  interface RootState {
    giftCards: GiftCardsState;
  }
}

const slice = createSlice({
  name: 'giftCards',
  initialState,
  reducers: {
    clearUserGiftCardsState: (state) =>
      resetFields(state, initialState, ['error', 'ids', 'entities']),
  },
  extraReducers: reactions((on) => {
    on(getGiftCards, { pending: 'isPending', error: 'error' }).fulfilled((state, cards) => {
      const primaryFirst = [...cards].sort((a, b) => Number(b.isPrimary) - Number(a.isPrimary));
      state.ids = primaryFirst.map(({ id }) => id);
      state.entities = Object.fromEntries(cards.map((card) => [card.id, card]));
    });
  }),
});

export const { clearUserGiftCardsState } = slice.actions;
export const giftCardsReducer = slice.reducer;
