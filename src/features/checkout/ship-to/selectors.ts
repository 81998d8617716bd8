import type { RootState } from '@/core/store/state';
import { selectCartRequirementsList } from '@/features/cart/readiness/selectors';

const NEED_AN_ADDRESS = [
  'InvalidShippingAddress',
  'ShippingAddressRequired',
  'invalid.shipping',
  'missing.shipping',
  'invalid.registryShipping',
];

/** Whether the order needs no shipping address. */
export function selectHideCheckoutShippingBlock(state: RootState): boolean {
  const { shipItItemIds, sameDayItemIds } = state.cart;
  const isAddressWanted = selectCartRequirementsList(state).some((type) =>
    NEED_AN_ADDRESS.includes(type),
  );
  return !isAddressWanted && shipItItemIds.length === 0 && sameDayItemIds.length === 0;
}
