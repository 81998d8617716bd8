import dayjs, { type Dayjs } from 'dayjs';

export interface DateLimits {
  minimumDate?: Date;
  maximumDate?: Date;
}

/** Whether a day, or any day of a month, lies within the limits. */
export const isOffered = (
  date: Dayjs,
  unit: 'day' | 'month',
  { minimumDate, maximumDate }: DateLimits,
): boolean =>
  !(minimumDate && date.isBefore(dayjs(minimumDate), unit)) &&
  !(maximumDate && date.isAfter(dayjs(maximumDate), unit));
