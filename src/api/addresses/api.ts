import {
  apiUrl,
  HttpRequestUtility,
  handleErrorResponse,
  JSON_BODY,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { AddressModel, type AddressValues } from './models';

const book = apiUrl(API_PATHS.addresses);
const entry = (addressId = '') => `${book}/${segment(addressId)}`;

const bodyOf = (values: AddressValues) => ({
  address1: values.address1,
  address2: values.address2,
  city: values.city,
  zip: values.postalCode,
  stateCode: values.stateCode,
  phone: values.phoneNumber,
  firstName: values.firstName,
  lastName: values.lastName,
  primary: values.isPrimary || undefined,
});

export const AddressesApi = {
  getAddresses: () =>
    requestAction(
      HttpRequestUtility.get(book),
      responseToModels<AddressModel[]>(AddressModel),
      handleErrorResponse,
    ),

  updateAddress: async (values: AddressValues) =>
    requestAction(
      HttpRequestUtility.put(entry(values.addressId), bodyOf(values), JSON_BODY),
      responseToModels(AddressModel),
      handleErrorResponse,
    ),

  addAddress: (values: AddressValues) =>
    requestAction(
      HttpRequestUtility.post(book, bodyOf(values), JSON_BODY),
      responseToModels(AddressModel),
      handleErrorResponse,
    ),

  deleteAddress: async (addressId: string) =>
    requestAction(HttpRequestUtility.delete(entry(addressId)), handleErrorResponse),
};
