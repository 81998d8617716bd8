import { StringUtility } from '@/core/text/StringUtility';
import { ADDRESS_TEXTS } from './models';

/** An address in the form that screens use. */
export interface AddressDetails {
  addressId: string;
  firstName: string;
  lastName: string;
  address1: string;
  address2: string;
  city: string;
  stateCode: string;
  postalCode: string;
  phoneNumber: string;
}

interface SentAddress extends Omit<AddressDetails, 'postalCode' | 'phoneNumber'> {
  zip: string;
  phone: string;
}

export const addressDetailsOf = (address: SentAddress): AddressDetails => ({
  addressId: address.addressId,
  firstName: address.firstName,
  lastName: address.lastName,
  address1: address.address1,
  address2: address.address2,
  city: address.city,
  stateCode: address.stateCode,
  postalCode: address.zip,
  phoneNumber: address.phone,
});

/** The address in one line, without the names. */
export const singleLineOf = ({
  address1,
  address2,
  city,
  stateCode,
  postalCode,
}: AddressDetails): string =>
  [address1, address2, `${city} ${stateCode}`, postalCode].filter(Boolean).join(', ');

/** The address and the phone number in several lines, without the names. */
export const linesOf = (address: AddressDetails): string[] =>
  [
    address.address1,
    address.address2,
    `${address.city} ${address.stateCode}, ${address.postalCode}`,
    StringUtility.formatPhoneNumber(address.phoneNumber),
  ].filter(Boolean);

type ComparedAddress = Partial<Pick<AddressDetails, (typeof ADDRESS_TEXTS)[number]>>;

/** Whether two addresses are equal, including the recipient. */
export const compareAddresses = (a?: ComparedAddress, b?: ComparedAddress): boolean =>
  ADDRESS_TEXTS.every((field) => a?.[field] === b?.[field]);
