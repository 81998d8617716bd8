import dayjs, { type Dayjs } from 'dayjs';
import { type StoreHoursContentModel, WEEKDAYS, type Weekday } from '../data/models';

const CLOSING_SOON_MINUTES = 30;

/** A 12-hour text such as "9:00 PM" on the given day; null when it can't be read. */
function timeOn(day: Dayjs, text: string): Dayjs | null {
  const [clock = '', half] = text.split(' ');
  const [hours, minutes] = clock.split(':').map(Number);
  if (hours === undefined || minutes === undefined || Number.isNaN(hours + minutes)) return null;
  let hour = hours;
  if (half === 'PM' && hours !== 12) hour += 12;
  if (half === 'AM' && hours === 12) hour = 0;
  return day.startOf('day').hour(hour).minute(minutes);
}

/** The opening minute counts as open, the closing minute as closed. */
export function isStoreOpen(moment: Dayjs, opening: string, closing: string): boolean {
  const opens = timeOn(moment, opening);
  const closes = timeOn(moment, closing);
  if (!opens || !closes) return false;
  const end = closes.isAfter(opens) ? closes : closes.add(1, 'day');
  return !moment.isBefore(opens) && moment.isBefore(end);
}

/** One day of a store's hours. */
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

export function isOpenNow(hours: StoreHoursContentModel | undefined, now = dayjs()): boolean {
  if (!hours) return false;
  const { isClosed, open, close } = hoursOn(hours, now);
  return !isClosed && open !== '' && close !== '' && isStoreOpen(now, open, close);
}

/** Today's hours in words; null while they are unknown. */
export function hoursText(hours: StoreHoursContentModel | undefined, now = dayjs()): string | null {
  if (!hours) return null;
  const { isClosed, open, close, message } = hoursOn(hours, now);
  if (isClosed) return message.trim() ? message : 'Closed';
  return `${open} - ${close}`;
}

export function closingSoon(
  hours: StoreHoursContentModel | undefined,
  now = dayjs(),
): { shouldShow: boolean; message: string } {
  const close = hours && isOpenNow(hours, now) ? hoursOn(hours, now).close : '';
  const minutesLeft = timeOn(now, close)?.diff(now, 'minute') ?? 0;
  if (minutesLeft <= 0 || minutesLeft > CLOSING_SOON_MINUTES) {
    return { shouldShow: false, message: '' };
  }
  return { shouldShow: true, message: `Closing soon! This store closes at ${close}.` };
}
