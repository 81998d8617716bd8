/*
 * Sends the address book's requests through one shared `queuedApi` instance and reads the returned
 * addresses as `AddressModel` records.
 */
import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { doneOf, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { AddressModel, type AddressValues, bodyOf } from './models';

const book = queuedApi();

const entry = (addressId = '') => `${API_PATHS.addresses}/${segment(addressId)}`;

export const AddressesApi = {
  getAddresses: (options?: Options) =>
    modelsOf(book.get(API_PATHS.addresses, undefined, options), AddressModel),
  // The ID goes only into the path, because `bodyOf` leaves it out of the body. An address is
  // added without one.
  updateAddress: (values: AddressValues) =>
    modelOf(book.put(entry(values.addressId), bodyOf(values)), AddressModel),
  addAddress: (values: AddressValues) =>
    modelOf(book.post(API_PATHS.addresses, bodyOf(values)), AddressModel),
  deleteAddress: (addressId: string) => doneOf(book.delete(entry(addressId))),
};
