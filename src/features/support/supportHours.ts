import { weekdayOf } from '@/core/dates/weekdays';
import {
  selectCustomerSupportSchedule,
  selectLiveChatEnabled,
} from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';

const UNAVAILABLE = 'Customer Support is Currently Unavailable';

/** Entries have the form "friday:8am–6pm". Anything after a second colon is ignored. */
function hoursOn(day: string, schedule: string): string | undefined {
  return schedule
    .split('|')
    .map((entry) => entry.split(':').map((part) => part.trim()))
    .findLast(([name, hours]) => name?.toLowerCase() === day && hours)?.[1];
}

/** The hours when the chat is available today, as text. */
export function selectTodaysSupportHours(state: RootState): string {
  const schedule = selectCustomerSupportSchedule(state);
  if (!schedule) return '';
  const hours = hoursOn(weekdayOf(new Date()).toLowerCase(), schedule);
  return hours && selectLiveChatEnabled(state) ? `Available from ${hours} CT today` : UNAVAILABLE;
}
