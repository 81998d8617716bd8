import dayjs, { type Dayjs } from 'dayjs';
import { type DateValue, type MaybeDate, readDay } from './read';

const MILLISECONDS_PER_DAY = 24 * 60 * 60 * 1000;

/** Numbers the calendar days, so that days with 23 or 25 hours count as one, too. */
const numberOf = (day: Dayjs): number =>
  Date.UTC(day.year(), day.month(), day.date()) / MILLISECONDS_PER_DAY;

/**
 * The number of calendar days from today until a date: 0 for today, negative for the past. NaN if
 * the date is missing or invalid, so that no comparison is true.
 */
export function daysUntil(date: MaybeDate): number {
  const day = readDay(date);
  return day ? numberOf(day) - numberOf(dayjs()) : Number.NaN;
}

export const isToday = (date: DateValue): boolean => daysUntil(date) === 0;

/**
 * The number of whole minutes, days or months since a moment. NaN if it is missing or invalid, so
 * that no comparison is true.
 */
export const timeSince = (moment: MaybeDate, unit: 'minute' | 'day' | 'month'): number =>
  dayjs().diff(moment || null, unit);
