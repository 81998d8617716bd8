import { UIMessages } from '@/core/constants/messages';
import type { RootState } from '@/core/store/state';
import {
  selectGiftCardAmountApplied,
  selectGiftCardAmountAppliedCount,
  selectRemainingBalance,
} from '@/features/cart/payment/selectors';
import {
  selectCartOrderSubTotal,
  selectCartOrderTotal,
  selectCartOrderTotalNumber,
} from '@/features/cart/totals/selectors';

/** The amount that gift cards pay. The row stays visible while the amount may be changing. */
export const selectAppliedGiftCards = (state: RootState): string =>
  selectGiftCardAmountAppliedCount(state)
    ? selectGiftCardAmountApplied(state) || UIMessages.LOADING_TEXT
    : '';

export const selectHasCartTotal = (state: RootState): boolean =>
  selectCartOrderTotalNumber(state) !== undefined;

/** The amount left after gift cards. Without a total, returns the subtotal. */
export function selectTotalToPay(state: RootState): string {
  if (!selectHasCartTotal(state)) return selectCartOrderSubTotal(state);
  return selectGiftCardAmountApplied(state)
    ? selectRemainingBalance(state)
    : selectCartOrderTotal(state);
}
