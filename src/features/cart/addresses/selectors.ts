/*
 * Derives what the screens show about the addresses and the email address of the cart. The three
 * display selectors turn an address of the cart into its display form, and the single-line texts,
 * the comparison of billing with shipping and the PO box check build on them. Without a cart or an
 * address, the texts are undefined and the checks are false.
 */
import { createSelector } from '@reduxjs/toolkit';
import { addressDetailsOf, singleLineOf } from '@/api/addresses/addressDetails';
import { ValidationRegex } from '@/core/constants/validation';
import type { RootState } from '@/core/store/state';
import type { CartAddressModel, CartModel } from '../models';
import { selectCartDetails } from '../selectors';

/**
 * Each call makes a selector with its own cache, keyed on the address object. The display form is
 * only built again when that object is replaced, not when other parts of the cart change.
 */
const addressToDisplay = (addressOf: (cart: CartModel) => CartAddressModel | null) =>
  createSelector(
    (state: RootState) => {
      const cart = selectCartDetails(state);
      return cart && addressOf(cart);
    },
    (address) => (address ? addressDetailsOf(address) : undefined),
  );

export const selectShippingAddressToDisplay = addressToDisplay((cart) => cart.shippingAddress);
export const selectBillingAddressToDisplay = addressToDisplay((cart) => cart.billingAddress);
/** The address of the store where the order is picked up. */
export const selectBopisAddressToDisplay = addressToDisplay((cart) => cart.bopisShippingAddress);

export function selectSingleLineShippingAddress(state: RootState): string | undefined {
  const address = selectShippingAddressToDisplay(state);
  return address && singleLineOf(address);
}

export function selectSingleLineBillingAddress(state: RootState): string | undefined {
  const address = selectBillingAddressToDisplay(state);
  return address && singleLineOf(address);
}

/**
 * Turns a blank line into undefined, so an address with empty fields is treated like a missing
 * one.
 */
export const selectBillingAddressDisplayText = (state: RootState): string | undefined =>
  selectSingleLineBillingAddress(state)?.trim() || undefined;

/**
 * Without the first condition, two missing addresses would be the same, since undefined equals
 * undefined. An extra "Unit 2" on one side makes them different.
 */
export const selectIsBillingSameAsShipping = (state: RootState): boolean =>
  selectBillingAddressDisplayText(state) !== undefined &&
  selectSingleLineBillingAddress(state) === selectSingleLineShippingAddress(state);

export function selectHasPOBoxAddress(state: RootState): boolean {
  const { address1 = '', address2 = '' } = selectShippingAddressToDisplay(state) ?? {};
  return [address1, address2].some((line) => ValidationRegex.POBoxMatch.test(line));
}

/** Vendors don't ship to PO boxes. */
export const selectShowPOBoxWarning = (state: RootState): boolean =>
  selectHasPOBoxAddress(state) &&
  Boolean(
    selectCartDetails(state)?.cartRequirements.some(
      ({ type }) => type === 'invalid.dropShipToPoBox',
    ),
  );

/**
 * A state code of "ca" counts too, and a missing address gives false.
 */
export const selectIsShippingMethodCalifornia = (state: RootState): boolean =>
  selectShippingAddressToDisplay(state)?.stateCode.toUpperCase() === 'CA';

export const selectCartEmailAddress = (state: RootState): string | undefined =>
  selectCartDetails(state)?.customerInformation.email || undefined;

export const selectEmailOptIn = ({ cart }: RootState): boolean => cart.emailOptIn;
