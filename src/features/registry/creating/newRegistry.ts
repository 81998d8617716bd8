import type { AddressDetails } from '@/api/addresses/addressDetails';
import { addMonths } from '@/core/dates/calendar';
import { getDateFromData } from '@/core/dates/read';
import { StringUtility } from '@/core/text/StringUtility';
import { type RegistryPrivacy, RegistryType } from '@/features/registry/types';
import type { NewRegistry } from '../api';
import { asEventDate } from '../eventDay';
import type { RegistryFormValues } from '../forms/RegistryForm';

/** The answers of the first step. */
export interface BasicDetails
  extends Omit<
    RegistryFormValues,
    `shipping${string}` | 'name' | 'customLink' | 'registryMessage'
  > {
  eventDate: Date;
}

/** The answers of the second step. */
export interface GiftShipping {
  address: AddressDetails;
  textNotificationsEnabled: boolean;
}

/** The answers of the last step. */
export interface RegistrySettings
  extends Pick<RegistryFormValues, 'name' | 'customLink' | 'registryMessage'> {
  privacy: RegistryPrivacy;
  hidePurchaseDetails: boolean;
}

/** The next December 25. On that day itself, returns the one in the following year. */
export function getDefaultChristmasDate(): Date {
  const now = new Date();
  const christmas = getDateFromData(25, 11, now.getFullYear());
  return christmas < now ? addMonths(christmas, 12) : christmas;
}

/** Converts the answers of all steps to the format that the service expects. */
export function newRegistryOf(
  details: BasicDetails,
  { address, textNotificationsEnabled }: GiftShipping,
  { hidePurchaseDetails, ...settings }: RegistrySettings,
): NewRegistry {
  const { registryType, holidaySubType, firstName, lastName, email } = details;
  const { coRegistrantFirstName, coRegistrantLastName } = details;
  return {
    ...settings,
    registryType,
    email,
    // The service expects a time. Midnight in UTC is shown as this date in every time zone.
    eventDate: new Date(asEventDate(details.eventDate)).toISOString(),
    registrant: { firstName, lastName, email },
    ...(coRegistrantFirstName &&
      coRegistrantLastName && {
        coRegistrant: { firstName: coRegistrantFirstName, lastName: coRegistrantLastName },
      }),
    destination: { city: details.destinationCity, state: details.destinationState },
    textNotificationsEnabled,
    shippingAddress: {
      name: { first: address.firstName, last: address.lastName },
      address1: address.address1,
      address2: address.address2,
      city: address.city,
      stateProvince: address.stateCode,
      postalCode: address.postalCode,
      phone: StringUtility.phoneDigits(address.phoneNumber),
    },
    ...(registryType === RegistryType.HOLIDAY && { holidaySubType, hidePurchaseDetails }),
  };
}
