import dayjs from 'dayjs';
import type { DateValue } from './read';
import { WEEKDAYS } from './weekdays';

interface OpeningTimes {
  weekdayOpenTime: string;
  weekdayCloseTime: string;
  saturdayOpenTime: string;
  saturdayCloseTime: string;
  sundayOpenTime: string;
  sundayCloseTime: string;
}

export interface DayHours {
  openTime: string;
  closeTime: string;
  dayOfWeek: string;
}

/** The current weekday (0 for Sunday) and time ("17:30") on the phone. */
export function getCurrentDayAndTime(): { currentDay: number; currentTime: string } {
  const now = dayjs();
  return { currentDay: now.day(), currentTime: now.format('HH:mm') };
}

/** Whether a time is before the given hour (0 to 23) on the phone's clock. */
export const getIsBeforeHour = (date: DateValue, hour: number): boolean =>
  dayjs(date).hour() < hour;

export const differenceInSeconds = (first: DateValue, second: DateValue): number =>
  Math.abs(Math.round(dayjs(second).diff(first) / 1000));

export const MINUTES_PER_DAY = 24 * 60;

/** The minutes from midnight to a time such as "17:30"; NaN if it is invalid. */
export function minutesOf(time: string): number {
  const [hour, minutes] = time.split(':');
  return Number(hour) * 60 + Number(minutes);
}

/** The minutes from midnight to a moment on the phone's clock. Its seconds are a fraction. */
export const minutesInto = (moment: Date): number =>
  moment.getHours() * 60 +
  moment.getMinutes() +
  moment.getSeconds() / 60 +
  moment.getMilliseconds() / 60_000;

/** Whether a time lies between opening and closing, both ends included. */
export const compareTime = (time: string, open: string, close: string): boolean =>
  minutesOf(time) >= minutesOf(open) && minutesOf(time) <= minutesOf(close);

/** Converts "13:05" to "1:05 PM". */
export function convertTo12Hour(time: string): string {
  if (!time) return '';
  const [hour, minutes] = time.split(':');
  return `${Number(hour) % 12 || 12}:${minutes} ${Number(hour) < 12 ? 'AM' : 'PM'}`;
}

const TWELVE_HOUR_TIME = /^(\d{1,2})(?::(\d\d))? (AM|PM)$/i;

/** Converts "1:05 PM" to "13:05". Returns an empty string for any other format. */
export function convertTo24Hour(time = ''): string {
  const [, hour, minutes = '00', half] = TWELVE_HOUR_TIME.exec(time) ?? [];
  if (!hour) return '';
  const isAfternoon = half?.toUpperCase() === 'PM';
  return `${String((Number(hour) % 12) + (isAfternoon ? 12 : 0)).padStart(2, '0')}:${minutes}`;
}

/** A store's opening hours by weekday (0 for Sunday), as 24-hour times. */
export function createDayMapping(store: OpeningTimes): Record<number, DayHours> {
  const hours = (dayOfWeek: string, open: string, close: string): DayHours => ({
    openTime: convertTo24Hour(open),
    closeTime: convertTo24Hour(close),
    dayOfWeek,
  });
  return Object.fromEntries(
    WEEKDAYS.map((day, number) => {
      if (day === 'Saturday')
        return [number, hours(day, store.saturdayOpenTime, store.saturdayCloseTime)];
      if (day === 'Sunday')
        return [number, hours(day, store.sundayOpenTime, store.sundayCloseTime)];
      return [number, hours(day, store.weekdayOpenTime, store.weekdayCloseTime)];
    }),
  );
}
