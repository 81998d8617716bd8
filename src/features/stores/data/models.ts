/*
 * Defines the shapes of stores, their details, their hours and the content that switches pick-up
 * off. Each record lists its fields with default values, and RecordOf derives the type from it, so
 * a field is declared in one place. The seven days of hours are generated from WEEKDAYS instead of
 * being written out.
 */
import { nested, type RecordOf, record } from '@/core/records/record';

/**
 * Spread into both the list entry and the details, so that code can read an address or a position
 * from either.
 */
const address = { address1: '', address2: '', city: '', zip: '', stateCode: '' };
const place = { latitude: 0, longitude: 0, distance: 0 };

export const StoreModel = record({
  id: '',
  /** Names the store in stock records and cart requests; begins with the id and a hyphen. */
  key: '',
  name: '',
  ...address,
  ...place,
  phone: '',
  sameDayDeliveryEnabled: false,
  withinSameDayDeliveryRadius: false,
  /** Pick-up is switched off; comes from the store's content document. */
  bopisOff: false,
});
/**
 * The type may share the constant's name because TypeScript keeps types and values apart; one
 * import brings both.
 */
export type StoreModel = RecordOf<typeof StoreModel>;

export const StoreDetailsModel = record({
  id: '',
  name: '',
  ...address,
  ...place,
  phone: '',
  curbsidePhone: '',
  pickupEligible: true,
  saturdayCloseTime: '',
  saturdayOpenTime: '',
  sundayCloseTime: '',
  sundayOpenTime: '',
  weekdayCloseTime: '',
  weekdayOpenTime: '',
});
export type StoreDetailsModel = RecordOf<typeof StoreDetailsModel>;

/**
 * Sunday comes first, as in Date.getDay(), so that method's result is the index of the right name.
 * `as const` keeps the literal names, from which the types below are built.
 */
export const WEEKDAYS = [
  'Sunday',
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
] as const;
export type Weekday = (typeof WEEKDAYS)[number];

/**
 * Must match what dayFields builds. Object.fromEntries loses the exact keys, so the cast there
 * relies on this type, and the compiler won't notice if only one of the two changes.
 */
type DayFields = { [Day in Weekday as `isClosed${Day}`]: boolean } & {
  [Day in Weekday as `${Lowercase<Day>}${'Open' | 'Close' | 'Message'}`]: string;
};

/** `isClosedMonday`, `mondayOpen`, `mondayClose`, `mondayMessage` and so on. */
const dayFields = Object.fromEntries(
  WEEKDAYS.flatMap((day) => {
    // The closed flag keeps the capital letter while the other three keys start in lower case:
    // 'Monday' gives isClosedMonday but mondayOpen.
    const name = day.toLowerCase();
    return [
      [`isClosed${day}`, false],
      [`${name}Open`, ''],
      [`${name}Close`, ''],
      [`${name}Message`, ''],
    ];
  }),
) as DayFields;

export const StoreHoursContentModel = record(dayFields);
export type StoreHoursContentModel = RecordOf<typeof StoreHoursContentModel>;

export const StoreHoursModel = record({ content: nested(StoreHoursContentModel) });

export const AmplienceStoreModel = record({
  content: nested(record({ general: nested(record({ bopisOff: false })) })),
});

export const GeolocationModel = record({
  location: nested(record({ postal: '', latitude: 0, longitude: 0 })),
});
