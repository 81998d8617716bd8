// Combines the customer's saved addresses with the cart

import { createSelector } from '@reduxjs/toolkit';
import { compareAddresses } from '@/api/addresses/addressDetails';
import {
  selectAddress,
  selectAddressDetail,
  selectAddressDetails,
} from '@/api/addresses/selectors';
import type { RootState } from '@/core/store/state';
import {
  selectBillingAddressToDisplay,
  selectShippingAddressToDisplay,
} from '@/features/cart/addresses/selectors';
import { CheckoutAddressFormScreenType } from './formTypes';

const selectAddressOnCart = (state: RootState, type: CheckoutAddressFormScreenType) =>
  type === CheckoutAddressFormScreenType.SHIPPING
    ? selectShippingAddressToDisplay(state)
    : selectBillingAddressToDisplay(state);

/** The saved address that the cart uses. */
export const selectSelectedAddressId = createSelector(
  selectAddressDetails,
  selectAddressOnCart,
  (addresses, onCart) => addresses.find((address) => compareAddresses(address, onCart))?.addressId,
);

/** The saved addresses, starting with the one that the cart uses. */
export const selectAddressOptions = createSelector(
  selectAddressDetails,
  selectSelectedAddressId,
  (addresses, selectedId) =>
    addresses
      .map((address) => ({ ...address, isSelected: address.addressId === selectedId }))
      .sort((a, b) => Number(b.isSelected) - Number(a.isSelected)),
);

interface OptionOfForm {
  addressId: string;
  type: CheckoutAddressFormScreenType;
}

/** A saved address for a row, with whether the cart uses it or it is being selected. */
export const createSelectAddressOption = () =>
  createSelector(
    (state: RootState, { addressId }: OptionOfForm) => selectAddress(state, addressId),
    (state: RootState, { addressId }: OptionOfForm) => selectAddressDetail(state, addressId),
    (state: RootState, { type }: OptionOfForm) =>
      type === CheckoutAddressFormScreenType.ADDRESS ? null : selectAddressOnCart(state, type),
    ({ cart }: RootState) => cart.isSelectingAddressId,
    (address, details, onCart, selectingId) => {
      if (!address || !details || onCart === null) return null;
      return {
        ...details,
        isPrimary: address.primary,
        useForBilling: address.useForBilling,
        isSelected: selectingId === '' && compareAddresses(details, onCart),
        isPending: address.addressId === selectingId,
      };
    },
  );
