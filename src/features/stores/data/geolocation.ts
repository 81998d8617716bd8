/*
 * Describes the geolocation answer as a tree of records, from small leaves up to the location and
 * the time zone. The order of the declarations matters: each constant is used by a later one while
 * the module loads, so a leaf has to stand above the record that nests it.
 */
import { list, nested, nullable, record } from '@/core/records/record';

/**
 * Shared by the fields below that may be null. Code that reads a coordinate has to tell null from
 * 0, since 0 is a real latitude and longitude.
 */
const text = nullable<string>();
const number = nullable<number>();

export const GeolocationLocationContinentModel = record({ code: text, name: text });
export const GeolocationLocationLanguageModel = record({ code: text, name: text, native: text });
export const GeolocationLocationRegionModel = record({ code: text, name: text });

export const GeolocationLocationCountryFlagModel = record({
  emoji: text,
  emojiUnicode: text,
  emojitwo: text,
  noto: text,
  twemoji: text,
  wikimedia: text,
});

export const GeolocationLocationCountryModel = record({
  area: number,
  borders: list<string>(),
  callingCode: text,
  capital: text,
  code: text,
  name: text,
  population: number,
  populationDensity: number,
  flag: nested(GeolocationLocationCountryFlagModel),
  languages: list(GeolocationLocationLanguageModel),
  tld: text,
});

/**
 * The language record appears twice in the tree: as a list under the country and as a single value
 * here. inEu is a plain boolean that starts as false, unlike its nullable neighbours.
 */
export const GeolocationLocationModel = record({
  continent: nested(GeolocationLocationContinentModel),
  country: nested(GeolocationLocationCountryModel),
  region: nested(GeolocationLocationRegionModel),
  city: text,
  postal: text,
  latitude: number,
  longitude: number,
  language: nested(GeolocationLocationLanguageModel),
  inEu: false,
});

export const GeolocationTimeZoneModel = record({
  id: text,
  abbreviation: text,
  currentTime: text,
  name: text,
  offset: number,
  inDaylightSaving: false,
});

/** Where the server takes the phone to be. */
export const GeolocationModel = record({
  location: nested(GeolocationLocationModel),
  timeZone: nested(GeolocationTimeZoneModel),
});
