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

/** The phone's weekday, 0 for Sunday, and its time as "17:30". */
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

/** "13:05" as "1:05 PM". */
export function convertTo12Hour(time: string): string {
  if (!time) return '';
  const [hour, minutes] = time.split(':');
  return `${Number(hour) % 12 || 12}:${minutes} ${Number(hour) < 12 ? 'AM' : 'PM'}`;
}

/** "1:05 PM" as "13:05"; empty without AM or PM. */
export function convertTo24Hour(time?: string): string {
  const [clock, half] = time?.split(' ') ?? [];
  if (!clock || !half) return '';
  const [given = '', minutes = ''] = clock.split(':');
  let hour = Number(given);
  if (half === 'PM' && hour !== 12) hour += 12;
  if (half === 'AM' && hour === 12) hour = 0;
  return `${String(hour).padStart(2, '0')}:${minutes.padStart(2, '0')}`;
}

const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'];

/** A store's hours by weekday number, 0 for Sunday, as 24-hour times. */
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
