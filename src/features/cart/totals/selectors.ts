/*
 * Turns the amounts in the cart details into the texts that a summary shows. Plain number
 * selectors read one amount each and give undefined or 0 if it is missing. The text selectors
 * build on them and let the pending state of the cart win over any amount. Fees, package
 * protection and discounts go through createSelector, because they build new objects or arrays and
 * would otherwise return a new reference on each call. The discount selectors depend on the cart
 * details alone, so they keep their texts while the cart is pending.
 */
import { createSelector } from '@reduxjs/toolkit';
import { UIMessages } from '@/core/constants/messages';
import { FormatUtility, sumAmounts } from '@/core/format/money';
import type { RootState } from '@/core/store/state';
import { selectCartDetails, selectIsPendingCart } from '../selectors';

const { LOADING_TEXT } = UIMessages;
/**
 * Taken off its object and called alone, so toCurrency must not rely on `this`.
 */
const { toCurrency } = FormatUtility;

/** Shown if the cart doesn't have an amount. */
export const NO_AMOUNT = '----';

/** An amount in a summary. While it may be changing, a loading text is shown instead. */
const total =
  (amountOf: (state: RootState) => number | null | undefined) =>
  (state: RootState): string =>
    selectIsPendingCart(state) ? LOADING_TEXT : toCurrency(amountOf(state)) || NO_AMOUNT;

// Subtotal and total
export const selectCartOrderSubTotalAsNumber = (state: RootState) =>
  selectCartDetails(state)?.orderSubTotal ?? undefined;
export const selectCartOrderTotalNumber = (state: RootState) =>
  selectCartDetails(state)?.orderTotal ?? undefined;
/**
 * Counts a missing total as 0. Code that must tell an unknown total from a total of zero needs
 * selectCartOrderTotalNumber.
 */
export const selectCartOrderTotalAsNumber = (state: RootState) =>
  selectCartOrderTotalNumber(state) ?? 0;

/**
 * A subtotal of 0 reads "$0.00", which is a non-empty string, so zero doesn't fall through to
 * NO_AMOUNT.
 */
export const selectCartOrderSubTotal = total(selectCartOrderSubTotalAsNumber);
export const selectCartOrderTotal = total(selectCartOrderTotalNumber);

// Shipping
export const selectShippingTotalForCart = (state: RootState) =>
  selectCartDetails(state)?.shippingTotal ?? undefined;

export function selectCartShippingTotal(state: RootState): string {
  if (selectIsPendingCart(state)) return LOADING_TEXT;
  const amount = selectShippingTotalForCart(state);
  // The negated comparison also catches NaN, which `amount < 0` would let through. Without a
  // shipping method even 0 gives "----", so "Free" appears only once a method is set.
  if (amount === undefined || !(amount >= 0) || !selectCartDetails(state)?.shippingMethod) {
    return NO_AMOUNT;
  }
  return amount === 0 ? 'Free' : toCurrency(amount);
}

// Taxes and fees
/** Whether the total contains sales tax. */
export const selectHasTax = (state: RootState): boolean =>
  Boolean(selectCartDetails(state)?.prices.totals.tax.adjusted);

/**
 * Gives undefined instead of "----" without a tax amount. A tax of 0 still reads "$0.00" here,
 * although selectHasTax is false for it.
 */
export function selectCartAdjustedTaxTotal(state: RootState): string | undefined {
  if (selectIsPendingCart(state)) return LOADING_TEXT;
  return toCurrency(selectCartDetails(state)?.prices.totals.tax.adjusted) || undefined;
}

interface Fee {
  name: string;
  description: string;
  amount: string;
}

const LOADING_FEE: Fee = { name: LOADING_TEXT, description: '', amount: LOADING_TEXT };

/** While the fees may be changing, a single placeholder is returned. */
export const selectAdditionalTaxFees = createSelector(
  selectIsPendingCart,
  selectCartDetails,
  (isPending, cart): Fee[] => {
    // Fees with a blank name or a null amount are dropped before the pending check, so they can't
    // cause a placeholder either. A fee of 0 stays.
    const fees = (cart?.prices.additionalFees ?? []).filter(
      ({ name, amount }) => name.trim() && amount !== null,
    );
    // Don't reserve space for fees if the cart has none.
    if (isPending) return fees.length > 0 ? [LOADING_FEE] : [];
    return fees.map(({ name, description, amount }) => ({
      name: name.trim(),
      description: description.trim(),
      amount: toCurrency(amount),
    }));
  },
);

// Package protection
export const selectRouteProtectionDetails = createSelector(selectCartDetails, (cart) => ({
  routeProtectionFee: cart?.routeProtectionFee ?? undefined,
  isRouteProtectionEligible: cart?.isRouteProtectionEligible ?? false,
  isRouteProtectionEnabled: cart?.isRouteProtectionEnabled ?? false,
}));

// Discounts
const TOLV = /tolv/i;

/** The order's discounts, split into TOLV and all others. */
export const selectCartDiscountBreakdown = createSelector(selectCartDetails, (cart) => {
  const adjustments = cart?.orderPriceAdjustments ?? [];
  // The pattern has no `g` flag, so test() keeps no position between calls and both passes sort
  // each item the same way. A null price counts as 0.
  const sumOf = (isTolv: boolean) =>
    sumAmounts(
      ...adjustments
        .filter(({ itemText }) => TOLV.test(itemText) === isTolv)
        .map(({ price }) => price ?? 0),
    );
  const [tolv, other] = [sumOf(true), sumOf(false)];
  // Only positive sums get a text. With 5 for TOLV and 3 for the rest, both texts are filled and
  // hasMultipleDiscounts is true; with 5 and -5, only "$5.00" for TOLV remains.
  return {
    tolvDiscount: tolv > 0 ? toCurrency(tolv) : '',
    orderDiscount: other > 0 ? toCurrency(other) : '',
    hasMultipleDiscounts: tolv > 0 && other > 0,
  };
});

export const selectCartOrderDiscountWithLabel = createSelector(selectCartDetails, (cart) => {
  const adjustments = cart?.orderPriceAdjustments ?? [];
  const sum = sumAmounts(...adjustments.map(({ price }) => price ?? 0));
  // One TOLV item is enough to label the whole sum: 5 for TOLV and 3 for another discount read
  // "TOLV Discount" and "$8.00". A sum of 0 falls back to the other label with an empty amount.
  const isTolv = sum !== 0 && adjustments.some(({ itemText }) => TOLV.test(itemText));
  return {
    amount: sum === 0 ? '' : toCurrency(sum),
    label: isTolv ? 'TOLV Discount' : 'Order Discount',
  };
});

export const selectCartOrderDiscount = (state: RootState): string =>
  selectCartOrderDiscountWithLabel(state).amount;
