import dayjs, { type Dayjs } from 'dayjs';

export interface DateLimits {
  minimumDate?: Date;
  maximumDate?: Date;
}

/** Whether a day, or any day of a month, is within the limits. */
export const isOffered = (
  date: Dayjs,
  unit: 'day' | 'month',
  { minimumDate, maximumDate }: DateLimits,
): boolean =>
  !(minimumDate && date.isBefore(dayjs(minimumDate), unit)) &&
  !(maximumDate && date.isAfter(dayjs(maximumDate), unit));

/** The given date, or the nearest limit if the date is outside. */
export function withinLimits(date: Dayjs, { minimumDate, maximumDate }: DateLimits): Dayjs {
  if (minimumDate && date.isBefore(minimumDate)) return dayjs(minimumDate);
  if (maximumDate && date.isAfter(maximumDate)) return dayjs(maximumDate);
  return date;
}
