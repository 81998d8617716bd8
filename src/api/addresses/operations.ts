import { selectIsGuest } from '@/api/auth/selectors';
import { notify, type OperationTools, operation } from '@/core/store/operation';
import { AddressesApi } from './api';
import type { AddressValues } from './models';

export const getAddresses = operation(
  'getAddresses',
  async (onLoaded: (() => void) | undefined) => {
    const result = await AddressesApi.getAddresses();
    if (!result.error) notify(onLoaded);
    return result;
  },
  { place: () => 'book' },
);

/** A guest's addresses are kept for the order alone: there is no book to load. */
function reload({ dispatch, getState }: OperationTools): void {
  if (!selectIsGuest(getState())) dispatch(getAddresses());
}

export const updateAddress = operation('updateAddress', async (values: AddressValues) => {
  const { error } = await AddressesApi.updateAddress(values);
  return error ? { error } : AddressesApi.getAddresses();
});

export const setAddressPrimary = operation('setAddressPrimary', (values: AddressValues) =>
  AddressesApi.updateAddress({ ...values, isPrimary: true }),
);

export const addAddress = operation('addAddress', async (values: AddressValues, tools) => {
  const result = await AddressesApi.addAddress(values);
  if (!result.error) reload(tools);
  return result;
});

export const deleteAddress = operation('deleteAddress', async (addressId: string, tools) => {
  const { data, error } = await AddressesApi.deleteAddress(addressId);
  if (error) return { error };
  reload(tools);
  return { data };
});
