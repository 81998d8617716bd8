import dayjs from 'dayjs';
import { monthAbbreviations } from './names';
import { type MaybeDate, MILLISECONDS_PER_DAY, readDay } from './read';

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
  const isBareDay = day.valueOf() % MILLISECONDS_PER_DAY === 0;
  return (isBareDay ? day : dayjs(date)).format(format);
}

export const formatToLongDate = (date?: MaybeDate) => formatOnPhone(date, 'MMMM D, YYYY');

const IS_TIMESTAMP = /^\d{4}-\d\d-\d\dT/;

/**
 * Formats a timestamp such as "2025-09-05T14:30:00Z" as a date. Any other text is returned
 * unchanged.
 */
export const momentAsDay = (text: string): string =>
  (IS_TIMESTAMP.test(text) && formatToLongDate(text)) || text;

export const formatToShortDate = (date?: MaybeDate) => getFormattedDate(date, 'MMM D');
export const formatToShortestDate = (date?: MaybeDate) => getFormattedDate(date, 'M/D/YY');
export const formatSlashDate = (date?: MaybeDate) => getFormattedDate(date, 'MM/DD/YYYY');

export const getCustomMonthAbbreviation = (date?: MaybeDate): string =>
  monthAbbreviations[readDay(date)?.month() ?? -1] ?? '';

export const getFormattedDateWithCustomMonth = (date?: MaybeDate): string =>
  readDay(date) ? `${getCustomMonthAbbreviation(date)} ${getFormattedDate(date, 'D, YYYY')}` : '';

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

let retailersClock: Intl.DateTimeFormat | undefined;

/**
 * Formats a moment like "Tuesday November 3, 2026 9:00 AM" in the retailer's time zone; null if it
 * is invalid. The time zone plugin of Day.js doesn't work here, because the phone's JavaScript
 * engine can't parse the dates that the plugin formats.
 */
export function formatOnRetailersClock(date: string): string | null {
  const moment = readDay(date);
  if (!moment) return null;
  retailersClock ??= new Intl.DateTimeFormat('en-US', {
    timeZone: 'America/Chicago',
    weekday: 'long',
    month: 'long',
    day: 'numeric',
    year: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  });
  const parts = retailersClock.formatToParts(moment.toDate());
  const { weekday, month, day, year, hour, minute, dayPeriod } = Object.fromEntries(
    parts.map(({ type, value }) => [type, value]),
  );
  return `${weekday} ${month} ${day}, ${year} ${hour}:${minute} ${dayPeriod}`;
}

/** A day as the services expect it: "2025-09-05". Empty if the date is missing or invalid. */
export const dayAsSent = (date: MaybeDate): string => getFormattedDate(date, 'YYYY-MM-DD');

/** The current time as the services expect it: "2025-09-05T14:30:00-05:00". */
export const nowAsSent = (): string => dayjs().format();
