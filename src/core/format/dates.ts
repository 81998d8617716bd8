import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat.js';
import utc from 'dayjs/plugin/utc.js';
import { monthAbbreviations } from './months';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

/** A text comes from the server; a date or a time in milliseconds from the clock or a picker. */
export type DateValue = Date | string | number;

type MaybeDate = DateValue | null | undefined;

/**
 * The calendar day that a value means. A day sent by the server is that day in every time zone;
 * a moment of the clock or a picker falls on the phone's day.
 */
const dayOf = (value: DateValue): Dayjs =>
  typeof value === 'string' ? dayjs.utc(value) : dayjs(value);

/** A server's day as the phone's own date of that day, for pickers, sorting and comparisons. */
export const toPhoneDate = (value: DateValue): Date =>
  typeof value === 'string'
    ? dayjs(dayOf(value).format('YYYY-MM-DDTHH:mm:ss')).toDate()
    : new Date(value);

/** Absent without a date, or with one that can't be read. */
function readDay(date: MaybeDate): Dayjs | undefined {
  const day = date ? dayOf(date) : undefined;
  return day?.isValid() ? day : undefined;
}

/** The day in a format of the date library; empty without a day that can be read. */
export const getFormattedDate = (date: MaybeDate, format: string): string =>
  readDay(date)?.format(format) ?? '';

/** As `getFormattedDate`, but a moment that the server sent falls on the phone's day too. */
export function formatOnPhone(date: MaybeDate, format: string): string {
  const day = readDay(date);
  if (!day) return '';
  const isBareDay = day.isSame(day.startOf('day'));
  return (isBareDay ? day : dayjs(date)).format(format);
}

export const formatToLongDate = (date?: MaybeDate) => formatOnPhone(date, 'MMMM D, YYYY');
const IS_MOMENT = /^\d{4}-\d\d-\d\dT/;

/** A moment such as "2025-09-05T14:30:00Z" as its day; any other text stays. */
export const momentAsDay = (text: string): string =>
  (IS_MOMENT.test(text) && formatToLongDate(text)) || text;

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

/** Whether a moment lies before an hour of the phone's clock. */
export const getIsBeforeHour = (date: DateValue, hour: number): boolean =>
  dayjs(date).hour() < hour;

export const differenceInSeconds = (first: DateValue, second: DateValue): number =>
  Math.abs(Math.round(dayjs(second).diff(first) / 1000));

export const dateDayAdderOrSubtractor = (date: MaybeDate, days: number): Date | null =>
  date && readDay(date) ? dayjs(toPhoneDate(date)).add(days, 'day').toDate() : null;

/** The month counts from 0 for January. */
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

/** Moves a date whose clock time was written in UTC to the phone's clock. */
export const convertUTCDateToLocalDate = (date: Date): Date =>
  dayjs(date).subtract(date.getTimezoneOffset(), 'minute').toDate();
