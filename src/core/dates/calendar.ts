import dayjs from 'dayjs';
import { type MaybeDate, readDay, toPhoneDate } from './read';

/** Keeps the time of day, also when the clocks change. */
export const dateDayAdderOrSubtractor = (date: MaybeDate, days: number): Date | null =>
  date && readDay(date) ? dayjs(toPhoneDate(date)).add(days, 'day').toDate() : null;

/** A month after January 31 is the last day of February. */
export const addMonths = (date: Date, months: number): Date =>
  dayjs(date).add(months, 'month').toDate();

export const daysOfMonth = (month: Date): Date[] =>
  Array.from({ length: dayjs(month).daysInMonth() }, (_, index) =>
    dayjs(month)
      .date(index + 1)
      .toDate(),
  );

export const isSameDay = (first: Date, second: Date): boolean => dayjs(first).isSame(second, 'day');

/** Moves a moment to another day and keeps its time of day. */
export const moveToDay = (moment: Date, day: Date): Date =>
  dayjs(moment).year(day.getFullYear()).month(day.getMonth()).date(day.getDate()).toDate();

/** The days that a date picker offers, both included. */
export interface DateLimits {
  minimumDate?: Date;
  maximumDate?: Date;
}

/** Whether a day, or any day of a month, is within the limits. */
export const isOffered = (
  date: Date,
  unit: 'day' | 'month',
  { minimumDate, maximumDate }: DateLimits,
): boolean =>
  !(minimumDate && dayjs(date).isBefore(minimumDate, unit)) &&
  !(maximumDate && dayjs(date).isAfter(maximumDate, unit));

/** The first day of the date's month or, if that is outside the limits, of the nearest month. */
export function nearestMonth(date: Date, { minimumDate, maximumDate }: DateLimits): Date {
  let nearest = date;
  if (minimumDate && date < minimumDate) nearest = minimumDate;
  else if (maximumDate && date > maximumDate) nearest = maximumDate;
  return dayjs(nearest).startOf('month').toDate();
}
