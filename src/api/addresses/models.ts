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

/** An address as the forms hold it. */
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
