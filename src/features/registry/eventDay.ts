import dayjs, { type Dayjs } from 'dayjs';
import { formatOnPhone } from '@/core/dates/format';
import type { DateValue } from '@/core/dates/read';

/**
 * Converts a date to the service's format. It has no time, so it is the same day in every time
 * zone.
 */
export const asEventDate = (day?: DateValue | null): string => formatOnPhone(day, 'YYYY-MM-DD');

/** The event's date as midnight in the phone's time zone, or null if it is missing or invalid. */
export function eventDayOf(eventDate?: string | null): Dayjs | null {
  const day = dayjs(asEventDate(eventDate) || null);
  return day.isValid() ? day : null;
}

/**
 * Formats the event's date (see the formats of dayjs). Returns an empty string if it is missing or
 * invalid.
 */
export const formatEventDay = (eventDate?: string | null, format = 'MMMM D, YYYY'): string =>
  eventDayOf(eventDate)?.format(format) ?? '';

export const isEventAhead = (eventDate?: string | null): boolean =>
  eventDayOf(eventDate)?.isBefore(dayjs(), 'day') === false;

export const isEventPassed = (eventDate?: string | null): boolean =>
  eventDayOf(eventDate)?.isBefore(dayjs(), 'day') ?? false;

/**
 * The number of days until the event: 0 on the day itself, negative after it, null without a date.
 */
export function daysUntilEvent(eventDate?: string | null): number | null {
  const day = eventDayOf(eventDate);
  // Converts -0 to 0, because they differ in tests and on the screen.
  return day && (Math.ceil(day.diff(dayjs(), 'day', true)) || 0);
}

/** The latest possible date for an event. */
export const getMaximumRegistryDate = (): Date => dayjs().add(1, 'year').toDate();
