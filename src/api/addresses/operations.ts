import { selectIsGuest } from '@/api/auth/selectors';
import { notify, type OperationTools, operation } from '@/core/store/operation';
import { AddressesApi } from './api';
import type { AddressValues } from './models';

const IN_BOOK = { place: 'address book' };

export const getAddresses = operation(
  'getAddresses',
  async (onLoaded: (() => void) | undefined) => {
    const result = await AddressesApi.getAddresses();
    if (!result.error) notify(onLoaded);
    return result;
  },
  IN_BOOK,
);

/** A guest's addresses are kept for the order alone: there is no book to load. */
function reload({ dispatch, getState }: OperationTools): void {
  if (!selectIsGuest(getState())) dispatch(getAddresses());
}

export const updateAddress = operation(
  'updateAddress',
  async (values: AddressValues) => {
    const { error } = await AddressesApi.updateAddress(values);
    return error ? { error } : AddressesApi.getAddresses();
  },
  IN_BOOK,
);

export const setAddressPrimary = operation(
  'setAddressPrimary',
  (values: AddressValues) => AddressesApi.updateAddress({ ...values, isPrimary: true }),
  IN_BOOK,
);

export const addAddress = operation(
  'addAddress',
  async (values: AddressValues, tools) => {
    const result = await AddressesApi.addAddress(values);
    if (!result.error) reload(tools);
    return result;
  },
  IN_BOOK,
);

export const deleteAddress = operation(
  'deleteAddress',
  async (addressId: string, tools) => {
    const { data, error, asOf } = await AddressesApi.deleteAddress(addressId);
    if (error) return { error };
    reload(tools);
    return { data, asOf };
  },
  IN_BOOK,
);
