import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import { selectCartDetails } from '../selectors';
import { isOfOffer } from './offerKeys';

const NO_KEYS: string[] = [];

const selectCartOffers = (state: RootState) => selectCartDetails(state)?.cartOffers ?? NO_KEYS;

export const selectIsOfferOnCart = (state: RootState, offerKey: string): boolean =>
  selectCartOffers(state).includes(offerKey);

/** The keys of all that changes the price of the order, and of the offers that change its shipping. */
export const selectCartOffersApplied = createSelector(selectCartDetails, (cart): string[] => {
  if (!cart) return NO_KEYS;
  const shipping = cart.shippingPriceAdjustments.filter(({ itemText }) =>
    cart.cartOffers.includes(itemText),
  );
  return [...cart.orderPriceAdjustments, ...shipping]
    .map(({ itemText }) => itemText)
    .filter(Boolean);
});

/** The offers on the cart that change no price yet. */
export const selectPendingCartOffers = createSelector(selectCartDetails, (cart): string[] => {
  if (!cart) return NO_KEYS;
  const adjustments = [...cart.orderPriceAdjustments, ...cart.shippingPriceAdjustments];
  return cart.cartOffers.filter(
    (offer) => !adjustments.some(({ itemText }) => isOfOffer(itemText, offer)),
  );
});

/** Whether an offer is being taken off the cart. */
export const selectIsOfferPending = ({ cart }: RootState, offerKey: string): boolean =>
  cart.isPendingOfferIds.includes(offerKey);

export const selectIsPendingOfferAction = ({ cart }: RootState) => cart.isPendingOfferAction;

// Coupons
export const selectCouponCodeIsInCart = (state: RootState, couponCode: string): boolean =>
  selectCartDetails(state)?.appliedCoupons.some(({ code }) => code === couponCode) ?? false;

/** Whether there are coupons, and none of them counts. */
export function selectHasInvalidCouponOnCart(state: RootState): boolean {
  const coupons = selectCartDetails(state)?.appliedCoupons ?? [];
  return coupons.length > 0 && !coupons.some(({ status }) => status.toLowerCase() === 'applied');
}

export const selectIsPendingCouponAction = ({ cart }: RootState) => cart.isPendingCouponAction;
