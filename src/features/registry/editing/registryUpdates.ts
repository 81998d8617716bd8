/*
 * Translates between a stored registry and the edit form, in both directions. `formValuesOf` fills
 * the form, and `updatesOf` calls it again to learn what the form started with, then keeps only
 * the differences. Defaults for missing details therefore live in one place and never look like
 * edits. The date and the two switches aren't form values and are compared with the registry
 * directly.
 */
import { StringUtility } from '@/core/text/StringUtility';
import { HolidaySubType, RegistryPrivacy, RegistryType } from '@/features/registry/types';
import type { RegistryEdit } from '../api';
import { asEventDate } from '../eventDay';
import type { RegistryField, RegistryFormValues } from '../forms/RegistryForm';
import { chosenPartOf, type RegistryDetailsModel } from '../models';

type Updates = RegistryEdit['updates'];

/** In the order of the form. */
export const SHIPPING_FIELDS = [
  'shippingFirstName',
  'shippingLastName',
  'shippingAddress1',
  'shippingAddress2',
  'shippingCity',
  'shippingStateCode',
  'shippingPostalCode',
  'shippingPhoneNumber',
] as const;

/** The initial values of the form. */
export function formValuesOf(registry: RegistryDetailsModel): RegistryFormValues {
  const { registrant, coRegistrant, destination, shippingAddress } = registry;
  // Missing details become empty strings, which is also what an empty field holds, so an untouched
  // field equals its initial value. If a default differed from what the form shows, an unchanged
  // registry would seem edited.
  return {
    registryType: registry.registryType,
    holidaySubType: registry.holidaySubType ?? HolidaySubType.ANYONE,
    name: registry.name,
    customLink: chosenPartOf(registry.customLink),
    registryMessage: registry.registryMessage ?? '',
    firstName: registrant?.firstName ?? '',
    lastName: registrant?.lastName ?? '',
    email: registrant?.email ?? '',
    coRegistrantFirstName: coRegistrant?.firstName ?? '',
    coRegistrantLastName: coRegistrant?.lastName ?? '',
    destinationCity: destination?.city ?? '',
    destinationState: destination?.state ?? '',
    shippingFirstName: shippingAddress?.name.first ?? '',
    shippingLastName: shippingAddress?.name.last ?? '',
    shippingAddress1: shippingAddress?.address1 ?? '',
    shippingAddress2: shippingAddress?.address2 ?? '',
    shippingCity: shippingAddress?.city ?? '',
    shippingStateCode: shippingAddress?.stateProvince ?? '',
    shippingPostalCode: shippingAddress?.postalCode ?? '',
    shippingPhoneNumber: StringUtility.phoneDigits(shippingAddress?.phone),
  };
}

/**
 * What the form holds when it is saved. Hidden fields are undefined in `values`, and `eventDate`
 * is null without a date.
 */
export interface RegistryEditForm {
  values: RegistryFormValues;
  eventDate: Date | null;
  isPrivate: boolean;
  hidePurchaseDetails: boolean;
}

/**
 * Knows just two of the privacy values. The caller must first check that the switch differs from
 * the registry, or a registry that is visible with the link would become public.
 */
const privacyOf = (isPrivate: boolean): RegistryPrivacy =>
  isPrivate ? RegistryPrivacy.PRIVATE : RegistryPrivacy.PUBLIC;

/**
 * Returns only what was changed. This keeps values that were entered on the web site but aren't in
 * this form. A registry that is only visible with the link stays so until the privacy switch is
 * changed.
 */
export function updatesOf(
  { values, eventDate, isPrivate, hidePurchaseDetails }: RegistryEditForm,
  registry: RegistryDetailsModel,
): Updates {
  const before = formValuesOf(registry);
  // Undefined means that the field is hidden, so its stored value is left alone. An empty string
  // means that the shopper cleared it, which counts as a change.
  const hasChanged = (...fields: RegistryField[]) =>
    fields.some((field) => values[field] !== undefined && values[field] !== before[field]);
  // For groups in which one field may be hidden or empty while another has changed.
  const text = (field: RegistryField) => values[field] ?? '';

  const isWishlist = values.registryType === RegistryType.HOLIDAY;
  const becomesWishlist = isWishlist && registry.registryType !== RegistryType.HOLIDAY;
  // Empty without a date, so a missing date is never sent. Comparing days as text ignores the
  // time: June 14 at 23:00 equals a stored 2027-06-14.
  const day = asEventDate(eventDate);
  // The form has no field for this email, so the stored one is passed along with a changed name.
  // Without a first name it is left out, so a removed co-registrant doesn't keep it.
  const email = text('coRegistrantFirstName') && registry.coRegistrant?.email;

  // Spreading `false` adds no key, so each condition decides whether its key exists at all.
  // Related fields are sent as a group: changing "Jardine" to "Rowan" also sends the first name
  // "Jules". A registry that becomes a wishlist sends both wishlist settings even if they equal
  // the defaults, such as `hidePurchaseDetails: false`; for other types neither is sent.
  return {
    ...(hasChanged('name') && { name: values.name }),
    ...(hasChanged('customLink') && { customLink: values.customLink }),
    ...(hasChanged('registryMessage') && { registryMessage: values.registryMessage }),
    ...(hasChanged('registryType') && { registryType: values.registryType }),
    ...(day && day !== asEventDate(registry.eventDate) && { eventDate: day }),
    ...(isPrivate !== (registry.privacy === RegistryPrivacy.PRIVATE) && {
      privacy: privacyOf(isPrivate),
    }),
    ...(hasChanged('destinationCity', 'destinationState') && {
      destination: { city: text('destinationCity'), state: text('destinationState') },
    }),
    ...(hasChanged('firstName', 'lastName', 'email') && {
      registrant: { firstName: values.firstName, lastName: values.lastName, email: values.email },
    }),
    ...(hasChanged('coRegistrantFirstName', 'coRegistrantLastName') && {
      coRegistrant: {
        firstName: text('coRegistrantFirstName'),
        lastName: text('coRegistrantLastName'),
        ...(email && { email }),
      },
    }),
    ...(hasChanged(...SHIPPING_FIELDS) && {
      shippingAddress: {
        name: { first: values.shippingFirstName, last: values.shippingLastName },
        address1: values.shippingAddress1,
        address2: values.shippingAddress2,
        city: values.shippingCity,
        stateProvince: values.shippingStateCode,
        postalCode: values.shippingPostalCode,
        phone: values.shippingPhoneNumber,
      },
    }),
    ...(isWishlist &&
      (becomesWishlist || hidePurchaseDetails !== (registry.hidePurchaseDetails ?? false)) && {
        hidePurchaseDetails,
      }),
    ...(isWishlist &&
      (becomesWishlist || hasChanged('holidaySubType')) && {
        holidaySubType: values.holidaySubType,
      }),
  };
}
