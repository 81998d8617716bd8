import dayjs, { type Dayjs } from 'dayjs';
import { convertTo24Hour } from '@/core/dates/times';
import { type StoreHoursContentModel, WEEKDAYS, type Weekday } from '../models';

/** Parses a time such as "9:00 PM" on the day of `moment`. Returns null if it is invalid. */
function parseTimeString(text: string, moment: Dayjs): Dayjs | null {
  const [hour = Number.NaN, minute = Number.NaN] = (convertTo24Hour(text) || text)
    .split(':')
    .map(Number);
  const time = moment.startOf('day').hour(hour).minute(minute);
  return time.isValid() ? time : null;
}

/** Whether a store is open. The closing time itself counts as closed. */
export function isStoreOpen(moment: Dayjs, opening: string, closing: string): boolean {
  const opens = parseTimeString(opening, moment);
  const closes = parseTimeString(closing, moment);
  if (!opens || !closes) return false;
  const end = closes.isAfter(opens) ? closes : closes.add(1, 'day');
  return !moment.isBefore(opens) && moment.isBefore(end);
}

/** A store's hours on the day of `moment`, in the phone's time zone. */
function hoursOn(hours: StoreHoursContentModel, moment: Dayjs) {
  const day = WEEKDAYS[moment.day()] as Weekday;
  const name = day.toLowerCase() as Lowercase<Weekday>;
  return {
    isClosed: hours[`isClosed${day}`],
    open: hours[`${name}Open`],
    close: hours[`${name}Close`],
    message: hours[`${name}Message`],
  };
}

export function isOpenNow(hours?: StoreHoursContentModel): boolean {
  if (!hours) return false;
  const now = dayjs();
  const { isClosed, open, close } = hoursOn(hours, now);
  return !isClosed && isStoreOpen(now, open, close);
}

/** Today's hours for display; null if they aren't known. */
export function hoursText(hours?: StoreHoursContentModel): string | null {
  if (!hours) return null;
  const { isClosed, open, close, message } = hoursOn(hours, dayjs());
  if (isClosed) return message.trim() ? message : 'Closed';
  return `${open} - ${close}`;
}

const CLOSING_SOON_MINUTES = 30;

/** A warning during the last half hour before closing; empty at other times. */
export function closingSoonMessage(hours?: StoreHoursContentModel): string {
  if (!hours || !isOpenNow(hours)) return '';
  const now = dayjs();
  const { close } = hoursOn(hours, now);
  const minutesLeft = parseTimeString(close, now)?.diff(now, 'minute') ?? 0;
  return minutesLeft > 0 && minutesLeft <= CLOSING_SOON_MINUTES
    ? `Closing soon! This store closes at ${close}.`
    : '';
}
