import { createSelector } from '@reduxjs/toolkit';
import { type AddressDetails, addressDetailsOf } from '@/api/addresses/addressDetails';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import {
  selectBillingAddressToDisplay,
  selectShippingAddressToDisplay,
} from '@/features/cart/addresses/selectors';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';

// The customer's address book
export const selectAddressIds = ({ addresses }: RootState) => addresses.ids;
export const selectIsPendingAddresses = ({ addresses }: RootState) => addresses.isPending;
export const selectHasObtainedAddresses = ({ addresses }: RootState) =>
  addresses.hasGottenAddresses;

export function selectAddressesErrorMessage({ addresses: { error } }: RootState): string {
  if (!error) return '';
  const reason = error.messageFromData || error.message;
  return reason || 'We could not save your address. Please try again.';
}

export const selectAddress = ({ addresses }: RootState, addressId: string) =>
  own(addresses.entities, addressId);

/** In the book's order: the primary address comes first. */
export const selectAddressDetails = createSelector(
  selectAddressIds,
  ({ addresses }: RootState) => addresses.entities,
  (ids, entities) =>
    ids
      .map((id) => own(entities, id))
      .filter((address) => address !== undefined)
      .map(addressDetailsOf),
);

export const selectAddressDetail = (state: RootState, addressId: string) =>
  selectAddressDetails(state).find((address) => address.addressId === addressId);

export const selectDefaultShippingAddressId = ({ addresses }: RootState): string | undefined =>
  addresses.ids.find((id) => addresses.entities[id]?.primary) ?? addresses.ids[0];

// The book beside the cart
const COMPARED = [
  'address1',
  'address2',
  'city',
  'stateCode',
  'postalCode',
  'phoneNumber',
] as const;

/** Whether two addresses are the same place. Who lives there is not asked. */
export const compareAddresses = (a?: AddressDetails, b?: AddressDetails): boolean =>
  COMPARED.every((field) => a?.[field] === b?.[field]);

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
