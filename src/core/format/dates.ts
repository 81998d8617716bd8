import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat.js';
import utc from 'dayjs/plugin/utc.js';
import { monthAbbreviations } from './months';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

/** Strings come from the server. `Date`s and milliseconds come from the clock or a date picker. */
export type DateValue = Date | string | number;

type MaybeDate = DateValue | null | undefined;

/**
 * Returns the calendar day of a value. A date string from the server means the same day in every
 * time zone. A `Date` or a time in milliseconds is converted to the phone's time zone.
 */
const dayOf = (value: DateValue): Dayjs =>
  typeof value === 'string' ? dayjs.utc(value) : dayjs(value);

/**
 * Converts a server date to a `Date` on the same day in the phone's time zone, for pickers, sorting
 * and comparisons.
 */
export const toPhoneDate = (value: DateValue): Date =>
  typeof value === 'string'
    ? dayjs(dayOf(value).format('YYYY-MM-DDTHH:mm:ss')).toDate()
    : new Date(value);

/** Undefined if the date is missing or invalid. */
function readDay(date: MaybeDate): Dayjs | undefined {
  const day = date ? dayOf(date) : undefined;
  return day?.isValid() ? day : undefined;
}

/** Formats a date with a dayjs format; empty if the date is missing or invalid. */
export const getFormattedDate = (date: MaybeDate, format: string): string =>
  readDay(date)?.format(format) ?? '';

/**
 * Like `getFormattedDate`, but also converts timestamps from the server to the phone's time zone.
 * Dates without a time stay on the same day.
 */
export function formatOnPhone(date: MaybeDate, format: string): string {
  const day = readDay(date);
  if (!day) return '';
  const isBareDay = day.isSame(day.startOf('day'));
  return (isBareDay ? day : dayjs(date)).format(format);
}

export const formatToLongDate = (date?: MaybeDate) => formatOnPhone(date, 'MMMM D, YYYY');

/**
 * Formats a timestamp such as "2025-09-05T14:30:00Z" as a date. Any other text is returned
 * unchanged.
 */
const IS_TIMESTAMP = /^\d{4}-\d\d-\d\dT/;
export const momentAsDay = (text: string): string =>
  (IS_TIMESTAMP.test(text) && formatToLongDate(text)) || text;

export const formatToShortDate = (date?: MaybeDate) => getFormattedDate(date, 'MMM D');
export const formatToShortestDate = (date?: MaybeDate) => getFormattedDate(date, 'M/D/YY');
export const formatSlashDate = (date?: MaybeDate) => getFormattedDate(date, 'MM/DD/YYYY');

export const getCustomMonthAbbreviation = (date?: MaybeDate): string =>
  monthAbbreviations[readDay(date)?.month() ?? -1] ?? '';

export const getFormattedDateWithCustomMonth = (date?: MaybeDate): string =>
  readDay(date) ? `${getCustomMonthAbbreviation(date)} ${getFormattedDate(date, 'D, YYYY')}` : '';

export const getDay = (date: DateValue): number => dayOf(date).date();
export const getMonth = (date: DateValue): number => dayOf(date).month() + 1;
export const getYear = (date: DateValue): number => dayOf(date).year();

export const isToday = (date: DateValue): boolean => dayjs().isSame(toPhoneDate(date), 'day');

/** Whether a time is before the given hour (0 to 23) on the phone's clock. */
export const getIsBeforeHour = (date: DateValue, hour: number): boolean =>
  dayjs(date).hour() < hour;

export const differenceInSeconds = (first: DateValue, second: DateValue): number =>
  Math.abs(Math.round(dayjs(second).diff(first) / 1000));

export const dateDayAdderOrSubtractor = (date: MaybeDate, days: number): Date | null =>
  date && readDay(date) ? dayjs(toPhoneDate(date)).add(days, 'day').toDate() : null;

/** `month` is 0 for January. */
export const getDateFromData = (day: number, month: number, year: number): Date =>
  new Date(year, month, day);

export const getDateFromStringAndFormat = (text: string, format: string): Date =>
  dayjs(text, format).toDate();

export const getDateFromPersuadeFormat = (text: string): Date =>
  getDateFromStringAndFormat(text, 'YYYYMMDD');

export function toReadableStringDate(
  date?: string | null,
  withTime = false,
  withYear = true,
  shortMonth = false,
): string {
  if (withTime) return formatOnPhone(date, 'MMMM D, YYYY h:mm a');
  if (withYear) return formatToLongDate(date);
  return formatOnPhone(date, shortMonth ? 'MMM D' : 'MMMM D');
}

/** Corrects a date whose UTC time was parsed as local time. */
export const convertUTCDateToLocalDate = (date: Date): Date =>
  dayjs(date).subtract(date.getTimezoneOffset(), 'minute').toDate();
