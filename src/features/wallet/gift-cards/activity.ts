import { createSelector } from '@reduxjs/toolkit';
import { getFormattedDate } from '@/core/format/dates';
import { FormatUtility } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';

/** "12.50-" gives "$12.50": what has happened says whether it came or went. */
function withoutSign(amount: string): string {
  const dollars = Number(amount.replace(/[-+].*/, ''));
  return FormatUtility.toCurrency(dollars);
}

/** The day that the store has written, wherever the shopper is now. */
const dayOf = (date: string): string =>
  getFormattedDate(date.replace(/^(\d{4})(\d{2})(\d{2})$/, '$1-$2-$3'), 'MMMM D');

/** What has happened on a card, for its rows. */
export const selectGiftCardHistoryDetails = createSelector(
  ({ giftCards }: RootState, cardNumber: string) => own(giftCards.giftCardHistory, cardNumber),
  (history) =>
    (history?.details ?? []).map(({ amount, balance, date, store, transactionId, type }) => ({
      amount: withoutSign(amount),
      balance: withoutSign(balance),
      date: dayOf(date),
      store: store ? store.padStart(3, '0') : '',
      transactionId: transactionId ?? null,
      type,
    })),
);
export type GiftCardActivity = ReturnType<typeof selectGiftCardHistoryDetails>[number];

/** Whether it is known what has happened on a card, be it nothing. */
export const selectHasGiftCardHistory = ({ giftCards }: RootState, cardNumber: string): boolean =>
  own(giftCards.giftCardHistory, cardNumber) !== undefined;

export const selectGiftCardHistoryIsPending = (
  { giftCards }: RootState,
  cardNumber: string,
): boolean => own(giftCards.isPendingGiftCardHistory, cardNumber) ?? false;
