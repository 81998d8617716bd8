// The customer's address book beside the cart

import { createSelector } from '@reduxjs/toolkit';
import { compareAddresses } from '@/api/addresses/addressDetails';
import { selectAddressDetails } from '@/api/addresses/selectors';
import type { RootState } from '@/core/store/state';
import {
  selectBillingAddressToDisplay,
  selectShippingAddressToDisplay,
} from '@/features/cart/addresses/selectors';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';

const selectAddressOnCart = (state: RootState, type: CheckoutAddressFormScreenType) =>
  type === CheckoutAddressFormScreenType.SHIPPING
    ? selectShippingAddressToDisplay(state)
    : selectBillingAddressToDisplay(state);

/** The saved address that is on the cart. */
export const selectSelectedAddressId = createSelector(
  selectAddressDetails,
  selectAddressOnCart,
  (addresses, onCart) => addresses.find((address) => compareAddresses(address, onCart))?.addressId,
);

/** The saved addresses, with the cart's own first. */
export const selectAddressOptions = createSelector(
  selectAddressDetails,
  selectSelectedAddressId,
  (addresses, selectedId) =>
    addresses
      .map((address) => ({ ...address, isSelected: address.addressId === selectedId }))
      .sort((a, b) => Number(b.isSelected) - Number(a.isSelected)),
);
