import dayjs from 'dayjs';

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

function minutesOf(time: string): number {
  const [hour, minutes] = time.split(':');
  return Number(hour) * 60 + Number(minutes);
}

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

const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'];

/** A store's opening hours by weekday (0 for Sunday), as 24-hour times. */
export function createDayMapping(store: OpeningTimes): Record<number, DayHours> {
  const hours = (dayOfWeek: string, open: string, close: string): DayHours => ({
    openTime: convertTo24Hour(open),
    closeTime: convertTo24Hour(close),
    dayOfWeek,
  });
  const days = [
    hours('Sunday', store.sundayOpenTime, store.sundayCloseTime),
    ...WEEKDAYS.map((day) => hours(day, store.weekdayOpenTime, store.weekdayCloseTime)),
    hours('Saturday', store.saturdayOpenTime, store.saturdayCloseTime),
  ];
  return { ...days };
}
