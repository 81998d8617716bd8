import { selectIsGuest } from '@/api/auth/selectors';
import { outcomeOf } from '@/api/http/lostAnswer';
import type { ServiceResult } from '@/core/errors/requestError';
import { notify, type OperationTools, operation } from '@/core/store/operation';
import { AddressesApi } from './api';
import { type AddressModel, type AddressValues, isAddressOf } from './models';

const UPDATES_ADDRESSES = { resource: 'address book' };

export const getAddresses = operation(
  'getAddresses',
  async (onLoaded: (() => void) | undefined) => {
    const result = await AddressesApi.getAddresses();
    if (!result.error) notify(onLoaded);
    return result;
  },
  UPDATES_ADDRESSES,
);

/**
 * Waits for a change of the address book, then reloads the book. `find` is the same as for
 * `outcomeOf`.
 */
async function changeBook<Data>(
  change: Promise<ServiceResult<Data>>,
  find: (book: AddressModel[]) => Data | undefined,
  { dispatch, getState }: OperationTools,
): Promise<ServiceResult<Data>> {
  const result = await outcomeOf(change, AddressesApi.getAddresses, find);
  // A guest's addresses only belong to the order, so there is no address book to load.
  if (!result.error && !selectIsGuest(getState())) dispatch(getAddresses());
  return result;
}

export const addAddress = operation(
  'addAddress',
  (values: AddressValues, tools) => {
    const { ids } = tools.getState().addresses;
    const isNew = (address: AddressModel) =>
      !ids.includes(address.addressId) && isAddressOf(address, values);
    return changeBook(AddressesApi.addAddress(values), (book) => book.find(isNew), tools);
  },
  UPDATES_ADDRESSES,
);

const isChanged = (values: AddressValues) => (address: AddressModel) =>
  address.addressId === values.addressId && isAddressOf(address, values);

export const updateAddress = operation(
  'updateAddress',
  (values: AddressValues, tools) =>
    changeBook(AddressesApi.updateAddress(values), (book) => book.find(isChanged(values)), tools),
  UPDATES_ADDRESSES,
);

export const setAddressPrimary = operation(
  'setAddressPrimary',
  (values: AddressValues) => AddressesApi.updateAddress({ ...values, isPrimary: true }),
  UPDATES_ADDRESSES,
);

export const deleteAddress = operation(
  'deleteAddress',
  async (addressId: string, tools) => {
    const { error, asOf } = await changeBook<unknown>(
      AddressesApi.deleteAddress(addressId),
      (book) => !book.some((address) => address.addressId === addressId),
      tools,
    );
    return error ? { error } : { data: addressId, asOf };
  },
  UPDATES_ADDRESSES,
);
