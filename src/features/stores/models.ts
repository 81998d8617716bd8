/*
 * Defines the records for stores, their details, their hours and their content documents, each as
 * a set of fields with default values. Most of the types are derived from those records, so a
 * field is added in one place. The fields for the days of the week are generated, and there a
 * handwritten type has to match the generating code.
 */
import { WEEKDAYS, type Weekday } from '@/core/dates/weekdays';
import { list, nested, type RecordOf, record, text } from '@/core/records/record';

/**
 * Spread into both StoreModel and StoreDetailsModel, so a change here reaches both.
 */
const address = { address1: '', address2: '', city: '', zip: '', stateCode: '' };
const place = { latitude: 0, longitude: 0, distance: 0 };

export const StoreModel = record({
  id: '',
  /** Identifies the store in stock data and cart requests. It starts with the id and a hyphen. */
  key: '',
  inventoryId: '',
  name: '',
  ...address,
  phone: '',
  ...place,
  preferredStoreEligible: false,
  pickupEligible: true,
  disableAltPickup: false,
  sameDayDeliveryEnabled: false,
  withinSameDayDeliveryRadius: false,
  /** Whether pickup is disabled. Set from the store's content document. */
  bopisOff: false,
});
export type StoreModel = RecordOf<typeof StoreModel>;

export const CurrentHoursModel = record({ openTime: '', closeTime: '' });

/**
 * Unlike StoreModel, this has no key, so it can't be used to look up the pickup status of a store.
 */
export const StoreDetailsModel = record({
  id: '',
  name: '',
  ...address,
  ...place,
  inventoryId: '',
  phone: '',
  curbsidePhone: '',
  facebookUrl: '',
  pickupEligible: true,
  features: list(text),
  description: '',
  showHolidayHours: true,
  currentStoreHours: nested(CurrentHoursModel),
  holidayHours: '',
  saturdayCloseTime: '',
  saturdayOpenTime: '',
  sundayCloseTime: '',
  sundayOpenTime: '',
  weekdayCloseTime: '',
  weekdayOpenTime: '',
  disableAltPickup: false,
});
export type StoreDetailsModel = RecordOf<typeof StoreDetailsModel>;

/**
 * Must agree with dayFields below. Object.fromEntries loses the names of the keys, so the cast
 * there hides any difference from the compiler.
 */
type DayFields = { [Day in Weekday as `isClosed${Day}`]: boolean } & {
  [Day in Weekday as `${Lowercase<Day>}${'Open' | 'Close' | 'Message'}`]: string;
};

/** The fields `isClosedMonday`, `mondayOpen`, `mondayClose`, `mondayMessage` and so on. */
const dayFields = Object.fromEntries(
  WEEKDAYS.flatMap((day) => {
    // The day is in lower case in three of the four names: Monday gives isClosedMonday, but
    // mondayOpen, mondayClose and mondayMessage.
    const name = day.toLowerCase();
    return [
      [`isClosed${day}`, false],
      [`${name}Open`, ''],
      [`${name}Close`, ''],
      [`${name}Message`, ''],
    ];
  }),
) as DayFields;

export const StoreHoursContentModel = record({
  storeID: '',
  storeName: '',
  storeTimeZone: 'US/Central',
  ...dayFields,
});
export type StoreHoursContentModel = RecordOf<typeof StoreHoursContentModel>;

export const StoreHoursModel = record({ content: nested(StoreHoursContentModel) });

const StoreDocument = record({
  content: nested(record({ general: nested(record({ bopisOff: false })) })),
});

/** A store's content document, which can disable pickup. */
export function AmplienceStoreModel(source?: unknown) {
  const { content } = StoreDocument(source);
  // Pickup is disabled just by the value true itself, not by another truthy value such as a text.
  return { content, isBopisOff: content.general.bopisOff === true };
}
