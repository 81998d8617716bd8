import { convertTo24Hour, MINUTES_PER_DAY, minutesInto, minutesOf } from '@/core/dates/times';
import { type Weekday, weekdayOf } from '@/core/dates/weekdays';
import type { StoreHoursContentModel } from '../models';

/** The minutes from midnight to a time such as "9:00 PM" or "21:00"; NaN if it is invalid. */
const parseTimeString = (text: string): number => minutesOf(convertTo24Hour(text) || text);

/** Whether a store is open. The closing time itself counts as closed. */
export function isStoreOpen(moment: Date, opening: string, closing: string): boolean {
  const now = minutesInto(moment);
  const opens = parseTimeString(opening);
  const closes = parseTimeString(closing);
  return opens <= now && now < (closes > opens ? closes : closes + MINUTES_PER_DAY);
}

/** A store's hours on the day of `moment`, in the phone's time zone. */
function hoursOn(hours: StoreHoursContentModel, moment: Date) {
  const day = weekdayOf(moment);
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
  const now = new Date();
  const { isClosed, open, close } = hoursOn(hours, now);
  return !isClosed && isStoreOpen(now, open, close);
}

/** Today's hours for display; null if they aren't known. */
export function hoursText(hours?: StoreHoursContentModel): string | null {
  if (!hours) return null;
  const { isClosed, open, close, message } = hoursOn(hours, new Date());
  if (isClosed) return message.trim() ? message : 'Closed';
  return `${open} - ${close}`;
}

const CLOSING_SOON_MINUTES = 30;

/** A warning during the last half hour before closing; empty at other times. */
export function closingSoonMessage(hours?: StoreHoursContentModel): string {
  if (!hours || !isOpenNow(hours)) return '';
  const now = new Date();
  const { close } = hoursOn(hours, now);
  const minutesLeft = Math.floor(parseTimeString(close) - minutesInto(now));
  return minutesLeft > 0 && minutesLeft <= CLOSING_SOON_MINUTES
    ? `Closing soon! This store closes at ${close}.`
    : '';
}
