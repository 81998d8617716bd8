import { createSelector } from '@reduxjs/toolkit';
import {
  selectAccountInfo,
  selectRestrictEmployeeShippingAddressEnabled,
} from '@/api/account/selectors';
import { reasonOf } from '@/core/errors/reason';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { StringUtility } from '@/core/text/StringUtility';
import { addressDetailsOf } from './addressDetails';

export const selectAddressIds = ({ addresses }: RootState) => addresses.ids;
export const selectHasSavedAddress = (state: RootState) => selectAddressIds(state).length > 0;
export const selectIsPendingAddresses = ({ addresses }: RootState) =>
  addresses.isPending.length > 0;
export const selectHasObtainedAddresses = ({ addresses }: RootState) =>
  addresses.hasGottenAddresses;

export function selectAddressesErrorMessage({ addresses: { error } }: RootState): string {
  if (!error) return '';
  return reasonOf(error) || 'We could not save your address. Please try again.';
}

export const selectAddress = ({ addresses }: RootState, addressId: string) =>
  own(addresses.entities, addressId);

/**
 * Some employees may only ship to the saved addresses of their account. This doesn't apply until the
 * account is loaded. Otherwise, no customer could order while it fails to load.
 */
export const selectMayOnlyShipToSavedAddresses = (state: RootState): boolean =>
  selectAccountInfo(state) !== null && selectRestrictEmployeeShippingAddressEnabled(state);

/** The service doesn't ship to addresses whose phone number has a country code, though it stores some. */
const withoutCountryCode = (phone: string): string =>
  /^\D*1(\D*\d){10}\D*$/.test(phone) ? StringUtility.phoneDigits(phone) : phone;

/** The primary address comes first. Some employees may only use addresses as they are stored. */
export const selectAddressDetails = createSelector(
  selectAddressIds,
  ({ addresses }: RootState) => addresses.entities,
  selectMayOnlyShipToSavedAddresses,
  (ids, entities, mayOnlyUseStored) =>
    ids
      .map((id) => own(entities, id))
      .filter((address) => address !== undefined)
      .map(addressDetailsOf)
      .map((address) =>
        mayOnlyUseStored
          ? address
          : { ...address, phoneNumber: withoutCountryCode(address.phoneNumber) },
      ),
);

export const selectAddressDetail = (state: RootState, addressId: string) =>
  selectAddressDetails(state).find((address) => address.addressId === addressId);

export const selectDefaultShippingAddressId = ({ addresses }: RootState): string | undefined =>
  addresses.ids.find((id) => addresses.entities[id]?.primary) ?? addresses.ids[0];

const primaryAddress = ({ addresses }: RootState) =>
  Object.values(addresses.entities).findLast(({ primary }) => primary);

export const selectPrimaryAddressPostalCode = (state: RootState): string | null =>
  primaryAddress(state)?.zip ?? null;
export const selectPrimaryAddressPhoneNumber = (state: RootState): string | null =>
  primaryAddress(state)?.phone ?? null;
