import dayjs, { type Dayjs } from 'dayjs';
import { type DateValue, type MaybeDate, MILLISECONDS_PER_DAY, readDay } from './read';

/** Numbers the calendar days, so that days with 23 or 25 hours count as one, too. */
const numberOf = (day: Dayjs): number =>
  Date.UTC(day.year(), day.month(), day.date()) / MILLISECONDS_PER_DAY;

/**
 * The number of calendar days from today until a date: 0 for today, negative for the past. NaN if
 * the date is missing or invalid, so that no comparison is true. Components pass `useToday()`.
 */
export function daysUntil(date: MaybeDate, today = new Date()): number {
  const day = readDay(date);
  return day ? numberOf(day) - numberOf(dayjs(today)) : Number.NaN;
}

/**
 * The current day as text. A memoized selector that reads the clock needs it as an input. Otherwise it
 * keeps yesterday's result while the app stays open.
 */
export const currentDay = (): string => new Date().toDateString();

export const isToday = (date: DateValue, today?: Date): boolean => daysUntil(date, today) === 0;

/**
 * The time since a moment in whole units, negative if the moment is still to come. NaN if it is
 * missing or invalid, so that no comparison is true. A text without a time zone is in UTC.
 */
export const timeSince = (
  moment: MaybeDate,
  unit: 'millisecond' | 'minute' | 'day' | 'month',
): number => dayjs().diff(readDay(moment)?.toDate() ?? null, unit);
