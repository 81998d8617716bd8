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

type TextField = Exclude<keyof AddressValues, 'addressId' | 'isPrimary'>;

/**
 * The texts of an address, each with its name in the mobile API. The compiler requires all of
 * them, because a missing one would be neither saved nor compared.
 */
const SENT_NAMES = {
  firstName: 'firstName',
  lastName: 'lastName',
  address1: 'address1',
  address2: 'address2',
  city: 'city',
  stateCode: 'stateCode',
  postalCode: 'zip',
  phoneNumber: 'phone',
} as const satisfies Record<TextField, keyof AddressModel>;
export const ADDRESS_TEXTS = Object.keys(SENT_NAMES) as TextField[];

/** The form's values as the mobile API expects them. */
export const bodyOf = (values: AddressValues) => ({
  ...Object.fromEntries(ADDRESS_TEXTS.map((field) => [SENT_NAMES[field], values[field]])),
  primary: values.isPrimary || undefined,
});

/**
 * Removes the formatting, which the server may change. For example, it may store "(612) 555-0123"
 * as digits only and a street in capitals.
 */
const bare = (texts: unknown[]) =>
  texts
    .join('')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]/gu, '');

type SentTexts = Pick<AddressModel, (typeof SENT_NAMES)[TextField]>;

/** Whether an address from the server has the values of a form. */
export const isAddressOf = (address: SentTexts, values: AddressValues): boolean =>
  bare(ADDRESS_TEXTS.map((field) => address[SENT_NAMES[field]])) ===
  bare(ADDRESS_TEXTS.map((field) => values[field]));
