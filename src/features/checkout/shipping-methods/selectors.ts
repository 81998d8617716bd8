/*
 * Answers checkout's questions about shipping methods from two parts of the state: the loaded list
 * and the cart.
 */
import type { RootState } from '@/core/store/state';
import { selectCartDetails, selectIsPendingAction } from '@/features/cart/selectors';
import { updateShippingMethod } from '@/features/cart/shipping/operations';
import { selectHasShippingAddress } from '../ship-to/selectors';
import type { ShippingMethod } from './models';

/**
 * One shared array, because a new [] on each call would look like a change to subscribers that
 * compare by reference.
 */
const NONE: ShippingMethod[] = [];

/** Empty while a new list is loading. */
export const selectShippingMethods = ({ shippingMethods }: RootState): ShippingMethod[] =>
  shippingMethods.isPending ? NONE : shippingMethods.applicableShippingMethods;

/**
 * Also true while a newly chosen method is being saved, not just while the list loads.
 */
export const selectIsPendingShippingMethods = (state: RootState): boolean =>
  state.shippingMethods.isPending || selectIsPendingAction(state, updateShippingMethod);

/** Whether to load the shipping methods when checkout starts. */
export const selectShouldFetchShippingMethods = selectHasShippingAddress;

/**
 * One item without a pickup store is enough. A cart with only pickup items, or without an address,
 * needs no methods.
 */
export function selectNeedsShippingMethods(state: RootState): boolean {
  const cart = selectCartDetails(state);
  return Boolean(
    cart?.shippingAddress && cart.items.some(({ pickUpFromStoreId }) => !pickUpFromStoreId),
  );
}

export const selectCartHasShippingMethod = (state: RootState): boolean =>
  Boolean(selectCartDetails(state)?.shippingMethod?.key);

/** What the row of the shipping method shows. */
export function selectShippingMethodDisplayState(
  state: RootState,
): 'sameday' | 'selected' | 'unselected' | 'none' {
  const { shipItItemIds, sameDayItemIds } = state.cart;
  // Same-day comes first, so it wins even if the cart has a method; one item to ship is enough to
  // rule it out.
  if (shipItItemIds.length === 0 && sameDayItemIds.length > 0) return 'sameday';
  if (selectCartDetails(state)?.shippingMethod) return 'selected';
  return selectShippingMethods(state).length > 0 ? 'unselected' : 'none';
}
