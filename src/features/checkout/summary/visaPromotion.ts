/*
 * Decides whether the checkout advertises the credit card and works out what the cart would cost
 * with its offer. Both functions read the offer through selectVisaPromoSettings, whose defaults of
 * 0 and empty text stand for a missing offer. They judge the cart separately, so the promotion can
 * be visible while the total with the offer is N/A.
 */
import { createSelector } from '@reduxjs/toolkit';
import {
  selectHasQuorvelVisa,
  selectIsEmployee,
  selectIsInstantCreditApproved,
  selectLacksAccount,
} from '@/api/account/selectors';
import { FormatUtility, sumAmounts } from '@/core/format/money';
import type { RootState } from '@/core/store/state';
import {
  selectCartAmountToApply,
  selectGiftCardAmountAppliedCount,
} from '@/features/cart/payment/selectors';
import {
  selectCartOrderSubTotalAsNumber,
  selectCartOrderTotalAsNumber,
  selectCartOrderTotalNumber,
} from '@/features/cart/totals/selectors';
import { makeAmpImageUrl } from '@/features/content/documents/picture';

/** What the retailer's credit card offers to new applicants. */
export const selectVisaPromoSettings = createSelector(
  ({ settings }: RootState) => settings.visaInfoSettings,
  (card) => ({
    visaPromoValue: card?.offerValue ?? 0,
    visaPromoText: card?.offerText ?? '',
    visaPromoTextSpan: card?.offerTextSpan ?? '',
    visaPromoTerms: card?.offerTextTerms ?? '',
    visaPromoImage: makeAmpImageUrl(card?.visaImage) || undefined,
  }),
);

export function selectHideVisaPromo(state: RootState): boolean {
  if (selectLacksAccount(state)) return true;
  if (selectIsEmployee(state) || selectHasQuorvelVisa(state)) return true;
  if (selectIsInstantCreditApproved(state)) return true;
  // The image is taken out first because the promotion may appear without one; the value and the
  // three texts are all required.
  const { visaPromoImage: _, ...offer } = selectVisaPromoSettings(state);
  if (!Object.values(offer).every(Boolean)) return true;
  // Either amount is enough to keep the promotion, such as a subtotal before there is a total.
  return !selectCartOrderTotalAsNumber(state) && !selectCartOrderSubTotalAsNumber(state);
}

/**
 * The ?? operators keep a total of 0 as it is, so without gift cards a fully discounted cart with
 * a subtotal of 50 yields 0, not 50.
 */
const amountToPay = (state: RootState): number =>
  selectGiftCardAmountAppliedCount(state)
    ? (selectCartAmountToApply(state) ?? 0)
    : (selectCartOrderTotalNumber(state) ?? selectCartOrderSubTotalAsNumber(state) ?? 0);

/** The cart's total with the card's offer. */
export function selectTotalWithVisa(state: RootState): string {
  const amount = amountToPay(state);
  const { visaPromoValue } = selectVisaPromoSettings(state);
  if (!amount || !visaPromoValue) return 'N/A';
  // For an amount of 20 and an offer of 25, the sum is -5 and the result is held at 0.
  return FormatUtility.toCurrency(Math.max(sumAmounts(amount, -visaPromoValue), 0));
}
