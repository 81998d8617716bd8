import { createSelector } from '@reduxjs/toolkit';
import { getFormattedDate } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';

/**
 * Converts "12.50-" to "$12.50". The type of the transaction already says whether money was added
 * or spent.
 */
function withoutSign(amount: string): string {
  const dollars = Number(amount.replace(/[-+].*/, ''));
  return FormatUtility.toCurrency(dollars);
}

/** The date as the store recorded it, regardless of the phone's time zone. */
const dayOf = (date: string): string =>
  getFormattedDate(date.replace(/^(\d{4})(\d{2})(\d{2})$/, '$1-$2-$3'), 'MMMM D');

/** The transactions of a card, formatted for display. */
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
