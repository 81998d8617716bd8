import { compareTime, convertTo12Hour, createDayMapping, type DayHours } from '@/core/dates/times';
import type { StoreDetailsModel } from '../models';

/** The opening hours of a day for display. The times are empty if there are none. */
export interface StoreHoursOpenModel {
  open: string;
  close: string;
  dayOfWeek: string;
}

export interface StoreHoursStatusModel {
  isOpen: boolean;
  currentHours: StoreHoursOpenModel;
  nextOpen: StoreHoursOpenModel;
}

const NO_HOURS: DayHours = { openTime: '', closeTime: '', dayOfWeek: '' };

const inWords = ({ openTime, closeTime, dayOfWeek }: DayHours): StoreHoursOpenModel => ({
  open: convertTo12Hour(openTime),
  close: convertTo12Hour(closeTime),
  dayOfWeek,
});

/** Whether a store is open on a weekday (0 is Sunday) at a 24-hour time, and when it opens next. */
export function computeStoreHours(
  details: StoreDetailsModel | null,
  day: number,
  time: string,
): StoreHoursStatusModel | null {
  if (!details) return null;
  const week = createDayMapping(details);
  const [today = NO_HOURS, ...nextDays] = [0, 1, 2, 3, 4, 5, 6, 7].map(
    (ahead) => week[(day + ahead) % 7] ?? NO_HOURS,
  );
  const opensToday = time < today.openTime;
  const nextDay = nextDays.find(({ openTime }) => openTime) ?? NO_HOURS;
  return {
    isOpen: compareTime(time, today.openTime, today.closeTime),
    currentHours: inWords(today),
    nextOpen: inWords(opensToday ? today : nextDay),
  };
}
