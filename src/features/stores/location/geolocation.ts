/*
 * Describes the server's answer about where the phone is, as records nested in each other: a
 * location with its continent, country and region, next to a time zone. The texts and numbers of
 * these records may be null, so code that reads them needs its own fallback, as getGeolocation has
 * for the postal code.
 */
import { list, nested, nullable, number, record, text } from '@/core/records/record';

const words = nullable(text);
const amount = nullable(number);

/**
 * The inner records come first because a constant must exist before a later record can nest it.
 */
export const GeolocationLocationContinentModel = record({ code: words, name: words });
export const GeolocationLocationLanguageModel = record({ code: words, name: words, native: words });
export const GeolocationLocationRegionModel = record({ code: words, name: words });

export const GeolocationLocationCountryFlagModel = record({
  emoji: words,
  emojiUnicode: words,
  emojitwo: words,
  noto: words,
  twemoji: words,
  wikimedia: words,
});

export const GeolocationLocationCountryModel = record({
  area: amount,
  borders: list(text),
  callingCode: words,
  capital: words,
  code: words,
  name: words,
  population: amount,
  populationDensity: amount,
  flag: nested(GeolocationLocationCountryFlagModel),
  languages: list(GeolocationLocationLanguageModel),
  tld: words,
});

/**
 * A null latitude or longitude is passed on by getGeolocation as it is; just a null postal code is
 * replaced there.
 */
export const GeolocationLocationModel = record({
  continent: nested(GeolocationLocationContinentModel),
  country: nested(GeolocationLocationCountryModel),
  region: nested(GeolocationLocationRegionModel),
  city: words,
  postal: words,
  latitude: amount,
  longitude: amount,
  language: nested(GeolocationLocationLanguageModel),
  inEu: false,
});

export const GeolocationTimeZoneModel = record({
  id: words,
  abbreviation: words,
  currentTime: words,
  name: words,
  offset: amount,
  inDaylightSaving: false,
});

/** The phone's location according to the server. */
export const GeolocationModel = record({
  location: nested(GeolocationLocationModel),
  timeZone: nested(GeolocationTimeZoneModel),
});
