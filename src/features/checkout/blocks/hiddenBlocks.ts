import { selectIsGuest } from '@/api/auth/selectors';
import type { RootState } from '@/core/store/state';
import {
  selectCartDetails,
  selectCurrentCartFulfillmentMethodBreakdown,
} from '@/features/cart/selectors';

const ABOUT_SHIPPING = [
  'InvalidShippingAddress',
  'ShippingAddressRequired',
  'invalid.shipping',
  'missing.shipping',
  'invalid.registryShipping',
];

/** Nothing is brought to the shopper, and no address is asked for. */
export function selectHideCheckoutShippingBlock(state: RootState): boolean {
  const { isShip, isSameDay } = selectCurrentCartFulfillmentMethodBreakdown(state);
  const requirements = selectCartDetails(state)?.cartRequirements ?? [];
  return !isShip && !isSameDay && !requirements.some(({ type }) => ABOUT_SHIPPING.includes(type));
}

/** Whoever has given an address goes on as a guest. */
export const selectHideCheckoutGuestSignInBlock = (state: RootState): boolean =>
  !selectIsGuest(state) || Boolean(selectCartDetails(state)?.shippingAddress);
