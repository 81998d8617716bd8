import dayjs, { type Dayjs } from 'dayjs';
import { type DateValue, formatOnPhone } from '@/core/format/dates';

/** A day that was picked or answered, as the service is told it: it is that day in every time zone. */
export const asEventDate = (day?: DateValue | null): string => formatOnPhone(day, 'YYYY-MM-DD');

/** The day of a registry's event, as the phone's own midnight; null without a date that can be read. */
export function eventDayOf(eventDate?: string | null): Dayjs | null {
  const day = dayjs(asEventDate(eventDate) || null);
  return day.isValid() ? day : null;
}

/** The event's day in a format of the date library; empty without a date that can be read. */
export const formatEventDay = (eventDate?: string | null, format = 'MMMM D, YYYY'): string =>
  eventDayOf(eventDate)?.format(format) ?? '';

export const isEventAhead = (eventDate?: string | null): boolean =>
  eventDayOf(eventDate)?.isBefore(dayjs(), 'day') === false;

export const isEventPassed = (eventDate?: string | null): boolean =>
  eventDayOf(eventDate)?.isBefore(dayjs(), 'day') ?? false;

/** Whole days until the event begins: 0 on its day, negative after it; null without a date. */
export function daysUntilEvent(eventDate?: string | null): number | null {
  const day = eventDayOf(eventDate);
  // Beside 0 there is a -0, which is another number to a test and to a screen.
  return day && (Math.ceil(day.diff(dayjs(), 'day', true)) || 0);
}

/** The last day that an event can be planned for. */
export const getMaximumRegistryDate = (): Date => dayjs().add(1, 'year').toDate();
