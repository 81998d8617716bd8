import dayjs from 'dayjs';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import { type RegistryPrivacy, RegistryType } from '@/core/constants/enums';
import type { NewRegistry } from '../api';
import { asEventDate } from '../eventDay';
import type { RegistryFormValues } from '../forms/RegistryForm';

/** What the first step asks. */
export interface BasicDetails
  extends Omit<
    RegistryFormValues,
    `shipping${string}` | 'name' | 'customLink' | 'registryMessage'
  > {
  eventDate: Date;
}

/** What the second step asks. */
export interface GiftShipping {
  address: AddressDetails;
  textNotificationsEnabled: boolean;
}

/** What the last step asks. */
export interface RegistrySettings
  extends Pick<RegistryFormValues, 'name' | 'customLink' | 'registryMessage'> {
  privacy: RegistryPrivacy;
  hidePurchaseDetails: boolean;
}

/** The next time that it is Christmas. On the day itself that is in a year. */
export function getDefaultChristmasDate(): Date {
  const christmas = dayjs().startOf('year').month(11).date(25);
  return (christmas.isBefore(dayjs()) ? christmas.add(1, 'year') : christmas).toDate();
}

/** The answers of all steps as the service takes them. */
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
    // Midnight in UTC reads as that day in every time zone.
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
      phone: address.phoneNumber,
    },
    ...(registryType === RegistryType.HOLIDAY && { holidaySubType, hidePurchaseDetails }),
  };
}
