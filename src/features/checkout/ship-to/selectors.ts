import type { RootState } from '@/core/store/state';
import { selectCartRequirementsList } from '@/features/cart/readiness/selectors';
import { selectIsShippingToRegistrant } from '@/features/cart/registry/selectors';
import { selectCartDetails, selectHasDelivery } from '@/features/cart/selectors';

const NEED_AN_ADDRESS = [
  'InvalidShippingAddress',
  'ShippingAddressRequired',
  'invalid.shipping',
  'missing.shipping',
  'invalid.registryShipping',
];

/** Whether the cart has a shipping address. It may not show the address of a registry's owner. */
export const selectHasShippingAddress = (state: RootState): boolean =>
  Boolean(selectCartDetails(state)?.shippingAddress) || selectIsShippingToRegistrant(state);

/** Whether the order needs no shipping address. */
export function selectHideCheckoutShippingBlock(state: RootState): boolean {
  const isAddressWanted = selectCartRequirementsList(state).some((type) =>
    NEED_AN_ADDRESS.includes(type),
  );
  return !isAddressWanted && !selectHasDelivery(state);
}
