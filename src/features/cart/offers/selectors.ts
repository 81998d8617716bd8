import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import { selectOfferDetailsByKey } from '@/features/wallet/offers/selectors';
import { selectCartDetails } from '../selectors';
import { offerBehind } from './offerKeys';

const NO_KEYS: string[] = [];

const selectCartOffers = (state: RootState) => selectCartDetails(state)?.cartOffers ?? NO_KEYS;

export const selectIsOfferOnCart = (state: RootState, offerKey: string): boolean =>
  selectCartOffers(state).includes(offerKey);

/**
 * The keys of all adjustments to the order's price, and of offers that change the shipping price.
 */
export const selectCartOffersApplied = createSelector(selectCartDetails, (cart): string[] => {
  if (!cart) return NO_KEYS;
  const shipping = cart.shippingPriceAdjustments.filter(({ itemText }) =>
    cart.cartOffers.includes(itemText),
  );
  return [...cart.orderPriceAdjustments, ...shipping]
    .map(({ itemText }) => itemText)
    .filter(Boolean);
});

/** A price adjustment that comes from an offer on the cart. */
export interface AppliedOffer {
  /** Doesn't change when another offer is removed. */
  id: string;
  /** The key under which the cart lists the offer. */
  offerKey: string;
  itemText: string;
  /** The discount in dollars. */
  price: number;
  isShipping: boolean;
}

export const selectAppliedOffers = createSelector(selectCartDetails, (cart): AppliedOffer[] => {
  if (!cart) return [];
  const { cartOffers, orderPriceAdjustments, shippingPriceAdjustments } = cart;
  const adjustments = [...orderPriceAdjustments, ...shippingPriceAdjustments];
  return adjustments.flatMap(({ itemText, price }, at) => {
    const offerKey = offerBehind(itemText, cartOffers);
    const isShipping = shippingPriceAdjustments.some((other) => other.itemText === itemText);
    const sameBefore = adjustments.slice(0, at).filter((other) => other.itemText === itemText);
    return offerKey
      ? {
          id: `${itemText} ${sameBefore.length}`,
          offerKey,
          itemText,
          price: price ?? 0,
          isShipping,
        }
      : [];
  });
});

/** The offers on the cart that don't change a price yet. */
export const selectPendingCartOffers = createSelector(
  selectCartDetails,
  selectAppliedOffers,
  (cart, applied): string[] =>
    cart?.cartOffers.filter((key) => !applied.some(({ offerKey }) => offerKey === key)) ?? NO_KEYS,
);

/** Says how many offers are applied to the cart, with their titles. */
export function selectOfferIsValidAndActiveBannerText(state: RootState): string | undefined {
  const keys = selectCartOffersApplied(state);
  if (keys.length === 0) return undefined;
  const titles = keys.map((key) => selectOfferDetailsByKey(state, key).title).filter(Boolean);
  const count = keys.length > 1 ? `${keys.length} offers` : '1 offer';
  const names = titles.length > 0 ? `: ${titles.join(', ')}` : '';
  return `You have ${count} applied to your cart${names}! 🎉`;
}

/** Whether an offer is being removed from the cart. */
export const selectIsOfferPending = ({ cart }: RootState, offerKey: string): boolean =>
  cart.isPendingOfferIds.includes(offerKey);

export const selectIsPendingOfferAction = ({ cart }: RootState) => cart.isPendingOfferAction;

// Coupons
export const selectCouponCodeIsInCart = (state: RootState, couponCode: string): boolean =>
  selectCartDetails(state)?.appliedCoupons.some(({ code }) => code === couponCode) ?? false;

/** The codes of the cart's coupons that don't apply to it. */
export const selectUnusedCouponCodes = createSelector(selectCartDetails, (cart): string[] =>
  (cart?.appliedCoupons ?? [])
    .filter(({ status }) => status.toLowerCase() !== 'applied')
    .map(({ code }) => code),
);

/** Whether the cart has coupons, but none of them is applied. */
export function selectHasInvalidCouponOnCart(state: RootState): boolean {
  const unused = selectUnusedCouponCodes(state).length;
  return unused > 0 && unused === selectCartDetails(state)?.appliedCoupons.length;
}

export const selectIsPendingCouponAction = ({ cart }: RootState) => cart.isPendingCouponAction;
