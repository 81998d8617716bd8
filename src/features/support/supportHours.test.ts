/*
 * Checks the text about today's support hours for different schedules from the remote
 * configuration. Each case fixes the clock, stores a schedule and reads the selector, then turns
 * the live chat off and expects the unavailable text whatever the schedule says.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { testStore } from '@/testing/store';
import { selectTodaysSupportHours } from './supportHours';

afterEach(() => {
  vi.useRealTimers();
});

/**
 * The last minute of a Friday and the first of a Sunday, in local time because they have no zone.
 * They would reveal a weekday that is off by some hours.
 */
const FRIDAY = '2026-12-25T23:59:00';
const SUNDAY = '2026-12-27T00:00:00';
const CLOSED = 'Customer Support is Currently Unavailable';

test.each([
  ['the default schedule', RemoteConfigDefaults.customerSupportSchedule, FRIDAY, '8am–6pm'],
  ['spaces and capital letters', 'monday:9am| Friday : 8am–noon ', FRIDAY, '8am–noon'],
  ['several entries for a day', 'friday:9am|friday:10am', FRIDAY, '10am'],
  ['times with minutes, which aren’t supported', 'friday:8:00am–5pm', FRIDAY, '8'],
  ['a day without an entry', 'friday:8am–6pm', SUNDAY, null],
  ['a day without hours', 'sunday: |friday', SUNDAY, null],
])('support hours: %s', (_, customerSupportSchedule, now, hours) => {
  vi.useFakeTimers({ now: new Date(now) });
  const { store, select } = testStore();
  const config = { ...RemoteConfigDefaults, customerSupportSchedule };
  store.dispatch(setConfig(config));
  expect(select(selectTodaysSupportHours)).toBe(
    hours ? `Available from ${hours} CT today` : CLOSED,
  );
  store.dispatch(setConfig({ ...config, liveChatEnabled: false }));
  expect(select(selectTodaysSupportHours)).toBe(CLOSED);
});
