import {
  dictionary,
  flag,
  list,
  nested,
  nullable,
  number,
  oneOf,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';
import { HolidaySubType, RegistryPrivacy, RegistryType } from '@/features/registry/types';

/** The place of the event. */
const DestinationModel = record({ city: '', state: '' });

const RegistrantModel = record({ firstName: '', lastName: '', email: '' });

/** The fields that all responses about a registry contain. */
const summary = {
  id: '',
  name: '',
  registryType: RegistryType.WEDDING as RegistryType,
  /** A date, with or without a time. */
  eventDate: '',
  privacy: RegistryPrivacy.PRIVATE as RegistryPrivacy,
  isActive: true,
  destination: nullable(DestinationModel),
};

/** One of the shopper's own registries. */
export const RegistryModel = record({
  ...summary,
  itemCount: 0,
  /** The SKUs of the variants on the registry. */
  skus: list(text),
});
export type RegistryModel = RecordOf<typeof RegistryModel>;

const itemFields = record({
  id: '',
  itemId: '',
  name: '',
  sku: '',
  imageUrl: '',
  isEvent: false,
  isRestricted: false,
  /** In dollars. All prices are 0 if the service doesn't know them. */
  price: nested(record({ original: 0, current: 0, modified: nullable(number) })),
  requestedQuantity: 0,
  purchasedQuantity: 0,
  remainingQuantity: nullable(number),
  isMostWanted: false,
  addedAt: '',
  /** Without any information, the item counts as available. */
  availability: nested(record({ isInStock: true, isComingSoon: false, availableQuantity: 0 })),
  variationValues: dictionary(text),
  primaryCategory: '',
});

/** Some responses call the item's id `itemId`, and some contain no `remainingQuantity`. */
export function RegistryItemModel(source?: unknown) {
  const item = itemFields(source);
  const { id, itemId, requestedQuantity, purchasedQuantity, remainingQuantity } = item;
  return Object.freeze({
    ...item,
    id: id || itemId,
    remainingQuantity: remainingQuantity ?? Math.max(0, requestedQuantity - purchasedQuantity),
  });
}
export type RegistryItemModel = ReturnType<typeof RegistryItemModel>;

const RegistryShippingAddressModel = record({
  name: nested(record({ first: '', last: '' })),
  address1: '',
  address2: '',
  city: '',
  postalCode: '',
  /** The state's code. */
  stateProvince: '',
  phone: '',
  country: '',
});
export type RegistryShippingAddressModel = RecordOf<typeof RegistryShippingAddressModel>;

const RegistrySummaryModel = record({
  totalItems: 0,
  totalRequestedQuantity: 0,
  totalPurchasedQuantity: 0,
  totalRemainingQuantity: 0,
  completionPercentage: 0,
  /**
   * The gift card that the owner earns when guests buy gifts: the amount so far in dollars, and the
   * accrual rate in percent.
   */
  promotion: nullable(record({ currentProgress: 0, accrualPercent: 0 })),
});

/** A registry with its items. It can belong to the shopper or to somebody else. */
export const RegistryDetailsModel = record({
  ...summary,
  registryCode: nullable(text),
  registrant: nullable(RegistrantModel),
  coRegistrant: nullable(RegistrantModel),
  /** The complete URL. */
  customLink: '',
  registryMessage: nullable(text),
  items: list(RegistryItemModel),
  /** Only visible to the owner. */
  shippingAddress: nullable(RegistryShippingAddressModel),
  summary: nested(RegistrySummaryModel),
  holidaySubType: nullable(oneOf(Object.values(HolidaySubType))),
  /** Whether the owner of a wishlist doesn't want to see what was bought. */
  hidePurchaseDetails: nullable(flag),
});
export type RegistryDetailsModel = RecordOf<typeof RegistryDetailsModel>;

/** The part of the link that the owner has chosen. */
export const chosenPartOf = (customLink: string) =>
  customLink.slice(customLink.lastIndexOf('/') + 1);

/**
 * A registry in the search results. Has no default values, so that missing data isn't replaced with
 * wrong data.
 */
const RegistryMatchModel = record({
  id: '',
  name: '',
  registryType: '',
  eventDate: '',
  destination: nullable(DestinationModel),
  itemCount: 0,
  privacy: '',
});
export type RegistryMatchModel = RecordOf<typeof RegistryMatchModel>;

export const RegistrySearchResponseModel = record({
  results: list(RegistryMatchModel),
  total: 0,
  limit: 20,
  offset: 0,
});
export type RegistrySearchResponseModel = RecordOf<typeof RegistrySearchResponseModel>;
