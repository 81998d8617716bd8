import { type RecordOf, record } from '@/core/records/record';

export const AddressModel = record({
  addressId: '',
  address1: '',
  address2: '',
  city: '',
  zip: '',
  stateCode: '',
  firstName: '',
  lastName: '',
  fullName: '',
  phone: '',
  primary: false,
  creationDate: '',
  lastModified: '',
  useForBilling: false,
});
export type AddressModel = RecordOf<typeof AddressModel>;

/** The values of an address form. */
export interface AddressValues {
  addressId?: string;
  firstName?: string;
  lastName?: string;
  phoneNumber?: string;
  address1?: string;
  address2?: string;
  city?: string;
  stateCode?: string;
  postalCode?: string;
  isPrimary?: boolean;
}

/**
 * Removes the formatting, which the server may change. For example, it may store "(612) 555-0123"
 * as digits only and a street in capitals.
 */
const bare = (...texts: (string | undefined)[]) =>
  texts
    .join('')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]/gu, '');

/** Whether a saved address has the values of a form. */
export const isAddressOf = (address: AddressModel, values: AddressValues): boolean =>
  bare(address.firstName, address.lastName) === bare(values.firstName, values.lastName) &&
  bare(address.address1, address.address2) === bare(values.address1, values.address2) &&
  bare(address.city, address.stateCode) === bare(values.city, values.stateCode) &&
  bare(address.zip, address.phone) === bare(values.postalCode, values.phoneNumber);
