/*
 * Loads the address book and changes it. Adding, updating and deleting go through `changeBook`,
 * which gives `change` the request together with a way to read the book and to find the effect in
 * it, and then reloads the book. `setAddressPrimary` calls the API directly and starts no reload
 * itself.
 */
import { selectIsGuest } from '@/api/auth/selectors';
import { type Change, change } from '@/api/http/change';
import { HttpStatusCodes } from '@/api/http/status';
import type { ServiceResult } from '@/core/errors/requestError';
import { notify, type OperationTools, operation } from '@/core/store/operation';
import { AddressesApi } from './api';
import { type AddressModel, type AddressValues, isAddressOf } from './models';

const UPDATES_ADDRESSES = { resource: 'address book' };
const UPDATES_ONE = { ...UPDATES_ADDRESSES, isPart: true };

export const getAddresses = operation(
  'getAddresses',
  async (onLoaded: (() => void) | undefined) => {
    const result = await AddressesApi.getAddresses();
    // `onLoaded` isn't called after a failure, so a caller can't use it to learn that the attempt
    // is over.
    if (!result.error) notify(onLoaded);
    return result;
  },
  UPDATES_ADDRESSES,
);

/** Changes the address book, then reloads it. */
async function changeBook<Data>(
  tools: OperationTools,
  details: Omit<Change<Data, AddressModel[]>, 'read'>,
): Promise<ServiceResult<Data>> {
  const { dispatch, getState } = tools;
  const result = await change(tools, { read: AddressesApi.getAddresses, ...details });
  // The address may have been deleted on another phone.
  const hasChanged = !result.error || result.status === HttpStatusCodes.NOT_FOUND;
  // A guest's addresses only belong to the order, so there is no address book to load.
  if (hasChanged && !selectIsGuest(getState())) dispatch(getAddresses());
  // The reload isn't awaited, so the book in the store can still be the old one when the caller
  // gets this result.
  return result;
}

export const addAddress = operation(
  'addAddress',
  (values: AddressValues, tools) =>
    changeBook(tools, {
      what: ['add address', values],
      send: () => AddressesApi.addAddress(values),
      shown: () => Object.values(tools.getState().addresses.entities),
      // An address with the same texts may have been there before, so known IDs don't count. If
      // `before` holds A1 and the book now holds A1 and A2 with equal texts, this finds A2.
      find: (book, before = []) =>
        book.find(
          (address) =>
            isAddressOf(address, values) &&
            !before.some(({ addressId }) => addressId === address.addressId),
        ),
    }),
  UPDATES_ONE,
);

/**
 * Both conditions are needed: the ID alone would also match the entry before its change, and the
 * texts alone would match a duplicate.
 */
const isChanged = (values: AddressValues) => (address: AddressModel) =>
  address.addressId === values.addressId && isAddressOf(address, values);

export const updateAddress = operation(
  'updateAddress',
  (values: AddressValues, tools) =>
    changeBook(tools, {
      what: ['update address', values.addressId],
      value: values,
      send: () => AddressesApi.updateAddress(values),
      find: (book) => book.find(isChanged(values)),
    }),
  UPDATES_ONE,
);

/**
 * `isPrimary` comes after the spread, so it wins over a false value in the form.
 */
export const setAddressPrimary = operation(
  'setAddressPrimary',
  (values: AddressValues) => AddressesApi.updateAddress({ ...values, isPrimary: true }),
  UPDATES_ONE,
);

export const deleteAddress = operation(
  'deleteAddress',
  async (addressId: string, tools) => {
    const { error, asOf } = await changeBook<unknown>(tools, {
      what: ['delete address', addressId],
      send: () => AddressesApi.deleteAddress(addressId),
      // Here the absence of the ID proves success, so the result is a boolean and not an address.
      find: (book) => !book.some((address) => address.addressId === addressId),
    });
    // The reducer needs the ID to remove the entry, so the ID replaces the data of the response.
    return error ? { error } : { data: addressId, asOf };
  },
  UPDATES_ONE,
);
