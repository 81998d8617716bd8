/*
 * Works out what the shopper is told about free shipping, and whether the cart can qualify at all.
 * The threshold from the settings and the cart's subtotal are combined into a status, which the
 * message selector turns into text. Eligibility is a separate question that the message doesn't
 * ask, so a caller that cares must check both.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectIsEmployee } from '@/api/account/selectors';
import { FormatUtility, toCents } from '@/core/format/money';
import { selectIsFeatureEnabled } from '@/core/remote-config/flags';
import type { RootState } from '@/core/store/state';
import { selectCartItemsDetails, selectCartSubtotal } from '../selectors';

/** The subtotal in dollars from which shipping is free; null if there is none. */
export function selectFreeShippingThreshold({ settings }: RootState): number | null {
  // The setting is in cents: 7499 becomes 74.99. Missing, zero and negative values all mean that
  // there is no threshold.
  const cents = settings.settings?.shippingMessaging?.freeShippingThresholdUs ?? 0;
  return cents > 0 ? cents / 100 : null;
}

/** Whether a promotion changes the shipping price of this cart. */
export const selectHasFreeShippingEvent = ({ cart }: RootState): boolean =>
  cart.cartDetails?.shippingPriceAdjustments.some(({ itemText }) => /free|ship/i.test(itemText)) ??
  false;

export const selectFreeShippingStatus = createSelector(
  selectCartSubtotal,
  selectFreeShippingThreshold,
  (subtotal, threshold) => {
    // Subtracting whole cents avoids floating-point remainders: 7499 - 5000 leaves 2499, shown as
    // 24.99. Without a threshold the result isn't meaningful, so the flags below test for null as
    // well.
    const missing = toCents(threshold ?? 0) - toCents(subtotal);
    return {
      isCartEmpty: threshold !== null && subtotal === 0,
      amountToFreeShipping: Math.max(missing, 0) / 100,
      hasEarnedFreeShipping: threshold !== null && missing <= 0,
    };
  },
);

export function selectFreeShippingMessage(state: RootState): string | null {
  const threshold = selectFreeShippingThreshold(state);
  if (!threshold || !selectIsFeatureEnabled(state, 'showFreeShippingBanner')) return null;
  // A promotion takes precedence over the amounts, but only once there is a threshold and the
  // banner is on.
  if (selectHasFreeShippingEvent(state)) return 'Enjoy the free shipping!';
  const { isCartEmpty, amountToFreeShipping, hasEarnedFreeShipping } =
    selectFreeShippingStatus(state);
  if (hasEarnedFreeShipping) return "You've earned free shipping! 🎉";
  return isCartEmpty
    ? `Free shipping for orders over ${FormatUtility.toCurrency(threshold)}!`
    : `You are ${FormatUtility.toCurrency(amountToFreeShipping)} away from free shipping`;
}

/** Whether this cart can qualify for free shipping. */
export function selectShouldShowFreeShippingBanner(state: RootState): boolean {
  // An empty cart gives false, as `some` finds no line to ship.
  const { items } = selectCartItemsDetails(state);
  return (
    items.some(({ pickUpFromStoreId }) => !pickUpFromStoreId) &&
    !items.some(({ isDropship }) => isDropship) &&
    !selectIsEmployee(state)
  );
}
