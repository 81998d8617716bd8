import { HolidaySubType, RegistryPrivacy, RegistryType } from '@/core/constants/enums';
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

/** Where the event is. */
const DestinationModel = record({ city: '', state: '' });

const RegistrantModel = record({ firstName: '', lastName: '', email: '' });

/** What all registries tell, whoever asks. */
const summary = {
  id: '',
  name: '',
  registryType: RegistryType.WEDDING as RegistryType,
  /** A day, or a moment of it. */
  eventDate: '',
  privacy: RegistryPrivacy.PRIVATE as RegistryPrivacy,
  isActive: true,
  destination: nullable(DestinationModel),
};

/** One of the shopper's own. */
export const RegistryModel = record({
  ...summary,
  itemCount: 0,
  /** Of the variants that are on it. */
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
  /** In dollars; all 0 when the service knows no price. */
  price: nested(record({ original: 0, current: 0, modified: nullable(number) })),
  requestedQuantity: 0,
  purchasedQuantity: 0,
  remainingQuantity: nullable(number),
  isMostWanted: false,
  addedAt: '',
  /** What the service knows nothing of can be tried to buy. */
  availability: nested(record({ isInStock: true, isComingSoon: false, availableQuantity: 0 })),
  variationValues: dictionary(text),
  primaryCategory: '',
});

/** Some answers call a line's id `itemId`, and some leave out how many are still needed. */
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
  /** The gift card that fills up with what is bought: dollars so far, and the share in percent. */
  promotion: nullable(record({ currentProgress: 0, accrualPercent: 0 })),
});

/** A registry with all that is on it, the shopper's own or somebody else's. */
export const RegistryDetailsModel = record({
  ...summary,
  registryCode: nullable(text),
  registrant: nullable(RegistrantModel),
  coRegistrant: nullable(RegistrantModel),
  /** The whole address that leads to it. */
  customLink: '',
  registryMessage: nullable(text),
  items: list(RegistryItemModel),
  /** Only its owner sees it. */
  shippingAddress: nullable(RegistryShippingAddressModel),
  summary: nested(RegistrySummaryModel),
  holidaySubType: nullable(oneOf(Object.values(HolidaySubType))),
  /** Whether the owner of a wishlist wants to be surprised. */
  hidePurchaseDetails: nullable(flag),
});
export type RegistryDetailsModel = RecordOf<typeof RegistryDetailsModel>;

/** The part of a registry's link that its owner chose. */
export const chosenPartOf = (customLink: string) =>
  customLink.slice(customLink.lastIndexOf('/') + 1);

/** What a search tells of a registry; nothing is made up for what it leaves out. */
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
