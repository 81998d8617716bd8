/*
 * Derives from the cart's details what the app offers and says about registry gifts. Most
 * selectors build on selectCartRegistryStatus, which turns missing values into EMPTY and null, so
 * they needn't handle an absent cart status themselves. That one is memoized because it builds an
 * object; the others return plain strings, booleans or null.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectIsEmployee } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';
import {
  updateCartShippingAddress,
  updateCartShippingAddressToRegistrant,
} from '@/features/cart/addresses/operations';
import { CartRegistryStates } from '../models';
import { selectCartDetails, selectIsPendingAction } from '../selectors';

const { FULL_REGISTRY_SINGLE, FULL_REGISTRY_MULTIPLE, MIXED_CART, EMPTY } = CartRegistryStates;

/** Whether the products come from registries, and the registry whose owner the cart ships to. */
export const selectCartRegistryStatus = createSelector(selectCartDetails, (cart) => ({
  status: cart?.registryStatus || EMPTY,
  registryId: cart?.registryShippedTo || null,
}));

const selectIsOfOneRegistry = (state: RootState): boolean =>
  selectCartRegistryStatus(state).status === FULL_REGISTRY_SINGLE;

export const selectShouldShowShipToRegistrant = (state: RootState): boolean =>
  !selectIsEmployee(state) && selectIsOfOneRegistry(state);

/**
 * Needs both conditions: a mixed cart with a registry id still gives false.
 */
export const selectIsShippingToRegistrant = (state: RootState): boolean =>
  selectIsOfOneRegistry(state) && selectCartRegistryStatus(state).registryId !== null;

/**
 * The final fallback turns false, undefined and an empty name into null, so callers have one value
 * to test for.
 */
export const selectCartRegistrantName = (state: RootState): string | null =>
  (selectIsOfOneRegistry(state) && selectCartDetails(state)?.registrantName) || null;

/**
 * Unlike selectCartRegistrantName, this ignores the status and needs a registry id. A mixed cart
 * with id 'r1' gives the name here and null there; a single-registry cart without an id does the
 * reverse.
 */
export const selectRegistrantNameIfShippingToRegistry = (state: RootState): string | null =>
  (selectCartRegistryStatus(state).registryId && selectCartDetails(state)?.registrantName) || null;

/**
 * Gives an empty string, not null, when the cart doesn't ship to the registrant.
 */
export const selectRegistryEmailForGiftMessage = (state: RootState): string =>
  (selectIsShippingToRegistrant(state) && selectCartDetails(state)?.registryEmail) || '';

export function selectCartRegistryWarning(state: RootState): string | null {
  const { status } = selectCartRegistryStatus(state);
  if (status === MIXED_CART) {
    return 'Your cart contains both gifts and personal items. To send gifts directly to the recipient, personal items must be removed.';
  }
  if (status === FULL_REGISTRY_MULTIPLE) {
    return 'Your cart contains items from multiple registries or wishlists. Please ship to your own address and send the gifts separately.';
  }
  return null;
}

export const selectIsPendingRegistryShippingActions = (state: RootState): boolean =>
  selectIsPendingAction(state, updateCartShippingAddressToRegistrant, updateCartShippingAddress);
