import { queuedApi } from '@/api/http/queuedApi';
import { doneOf, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { AddressModel, type AddressValues, bodyOf } from './models';

const book = queuedApi();

const entry = (addressId = '') => `${API_PATHS.addresses}/${segment(addressId)}`;

export const AddressesApi = {
  getAddresses: () => modelsOf(book.get(API_PATHS.addresses), AddressModel),
  updateAddress: (values: AddressValues) =>
    modelOf(book.put(entry(values.addressId), bodyOf(values)), AddressModel),
  addAddress: (values: AddressValues) =>
    modelOf(book.post(API_PATHS.addresses, bodyOf(values)), AddressModel),
  deleteAddress: (addressId: string) => doneOf(book.delete(entry(addressId))),
};
