import { compareTime, convertTo12Hour, createDayMapping, type DayHours } from '@/core/format/times';
import type { StoreDetailsModel } from '../data/models';

interface OpenHours {
  open: string | null;
  close: string | null;
  dayOfWeek: string | null;
}

export interface StoreHoursStatus {
  isOpen: boolean;
  currentHours: OpenHours;
  nextOpen: OpenHours;
}

const inWords = (day?: DayHours): OpenHours => ({
  open: convertTo12Hour(day?.openTime ?? ''),
  close: convertTo12Hour(day?.closeTime ?? ''),
  dayOfWeek: day?.dayOfWeek ?? '',
});

/** Whether a store is open at a weekday (0 for Sunday) and 24-hour time, and when it opens next. */
export function computeStoreHours(
  details: StoreDetailsModel | null,
  day: number,
  time: string,
): StoreHoursStatus | null {
  if (!details) return null;
  const days = createDayMapping(details);
  const today = days[day];
  const isStillToOpen = Boolean(today?.openTime) && time < (today?.openTime ?? '');
  const nextDays = [1, 2, 3, 4, 5, 6, 7].map((ahead) => days[(day + ahead) % 7]);
  return {
    isOpen:
      Boolean(today?.openTime) && compareTime(time, today?.openTime ?? '', today?.closeTime ?? ''),
    currentHours: inWords(today),
    nextOpen: inWords(isStillToOpen ? today : nextDays.find((next) => next?.openTime)),
  };
}
