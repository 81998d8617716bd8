import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat.js';
import utc from 'dayjs/plugin/utc.js';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

/** Strings come from the server. `Date`s and milliseconds come from the clock or a date picker. */
export type DateValue = Date | string | number;

export type MaybeDate = DateValue | null | undefined;

export const MILLISECONDS_PER_DAY = 24 * 60 * 60 * 1000;

/**
 * Returns the calendar day of a value. A date string from the server means the same day in every
 * time zone. A `Date` or a time in milliseconds is converted to the phone's time zone.
 */
const dayOf = (value: DateValue): Dayjs =>
  typeof value === 'string' ? dayjs.utc(value) : dayjs(value);

/** Like `dayOf`, but undefined if the date is missing or invalid. */
export function readDay(date: MaybeDate): Dayjs | undefined {
  const day = date ? dayOf(date) : undefined;
  return day?.isValid() ? day : undefined;
}

/**
 * Converts a server date to a `Date` on the same day in the phone's time zone, for pickers, sorting
 * and comparisons.
 */
export const toPhoneDate = (value: DateValue): Date =>
  typeof value === 'string'
    ? dayjs(dayOf(value).format('YYYY-MM-DDTHH:mm:ss')).toDate()
    : new Date(value);

export const getDay = (date: DateValue): number => dayOf(date).date();
export const getMonth = (date: DateValue): number => dayOf(date).month() + 1;
export const getYear = (date: DateValue): number => dayOf(date).year();

/** `month` is 0 for January. */
export const getDateFromData = (day: number, month: number, year: number): Date =>
  new Date(year, month, day);

export const getDateFromStringAndFormat = (text: string, format: string): Date =>
  dayjs(text, format).toDate();

export const getDateFromPersuadeFormat = (text: string): Date =>
  getDateFromStringAndFormat(text, 'YYYYMMDD');

/** Corrects a date whose UTC time was parsed as local time. */
export const convertUTCDateToLocalDate = (date: Date): Date =>
  dayjs(date).subtract(date.getTimezoneOffset(), 'minute').toDate();
