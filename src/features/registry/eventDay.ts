import { addMonths } from '@/core/dates/calendar';
import { formatOnPhone } from '@/core/dates/format';
import { type DateValue, toPhoneDate } from '@/core/dates/read';
import { daysUntil } from '@/core/dates/today';

/**
 * Converts a date to the service's format. It has no time, so it is the same day in every time
 * zone.
 */
export const asEventDate = (day?: DateValue | null): string => formatOnPhone(day, 'YYYY-MM-DD');

/** The event's date as midnight in the phone's time zone, or null if it is missing or invalid. */
export function eventDayOf(eventDate?: string | null): Date | null {
  const day = asEventDate(eventDate);
  return day ? toPhoneDate(day) : null;
}

/**
 * The number of days until the event: 0 on the day itself, negative after it, null without a date.
 */
export function daysUntilEvent(eventDate?: string | null): number | null {
  const day = asEventDate(eventDate);
  return day ? daysUntil(day) : null;
}

export const isEventAhead = (eventDate?: string | null): boolean =>
  daysUntil(asEventDate(eventDate)) >= 0;

export const isEventPassed = (eventDate?: DateValue | null, today?: Date): boolean =>
  daysUntil(asEventDate(eventDate), today) < 0;

/** The latest possible date for an event. */
export const getMaximumRegistryDate = (today = new Date()): Date => addMonths(today, 12);
