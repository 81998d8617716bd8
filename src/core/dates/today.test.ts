/*
 * Checks day counts and elapsed time against a fake clock. `daysUntil` compares calendar days,
 * whereas `timeSince` counts completed units, so the same two moments can give different numbers.
 * Zone and clock are reset after each test.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { daysUntil, isToday, timeSince } from './today';

afterEach(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

// In New York, March 14, 2027 has 23 hours, and November 7 has 25.
describe.each(['America/New_York', 'UTC', 'Pacific/Auckland'])('on a phone in %s', (zone) => {
  // From 00:30 on November 1 to November 30 less than 29 full days remain, but the calendar
  // numbers differ by 29.
  test.each([
    ['2027-03-13T23:59:59', '2027-03-14', 1],
    ['2027-03-14T00:00:00', '2027-03-14', 0],
    ['2027-03-14T23:59:59', '2027-03-14', 0],
    ['2027-03-15T00:00:00', '2027-03-14', -1],
    ['2027-03-01T23:30:00', '2027-03-31', 30],
    ['2027-11-01T00:30:00', '2027-11-30', 29],
    ['2027-12-31T23:59:59', '2028-03-01', 61],
  ])('at %s, %s is %i days ahead', (now, day, days) => {
    vi.stubEnv('TZ', zone);
    // The text has no offset, so it is read in the zone set just before. Swapping these two lines
    // would shift the clock.
    vi.useFakeTimers({ now: new Date(now) });
    // Two server texts and two local dates name the same day. The time of day, even 23:59, must
    // not change the count.
    for (const date of [
      day,
      `${day}T00:00:00Z`,
      new Date(`${day}T00:00`),
      new Date(`${day}T23:59`),
    ]) {
      expect(daysUntil(date)).toBe(days);
      expect(isToday(date)).toBe(days === 0);
    }
  });
});

// Days follow the wall clock: noon to noon is one day although only 23 hours pass in March.
// Partial units are dropped, so 2 minutes 59 seconds count as 2.
test.each([
  ['2027-03-13T12:00:00-05:00', '2027-03-14T11:59:59-04:00', 'day', 0],
  ['2027-03-13T12:00:00-05:00', '2027-03-14T12:00:00-04:00', 'day', 1],
  ['2027-11-06T12:00:00-04:00', '2027-11-07T11:59:59-05:00', 'day', 0],
  ['2027-01-15T12:00:00-05:00', '2027-04-15T12:00:00-04:00', 'month', 3],
  ['2027-03-14T06:59:00Z', '2027-03-14T07:01:59Z', 'minute', 2],
  ['2027-03-14T06:59:00', '2027-03-14T07:01:59Z', 'minute', 2],
  ['2027-03-14T07:00:00Z', '2027-03-14T06:00:00Z', 'minute', -60],
] as const)('from %s to %s, whole %ss: %i', (moment, now, unit, passed) => {
  vi.stubEnv('TZ', 'America/New_York');
  vi.useFakeTimers({ now: new Date(now) });
  expect(timeSince(moment, unit)).toBe(passed);
});

test.each([undefined, null, '', 'soon'])('no comparison with the date %j is true', (date) => {
  // Both results are NaN, for which neither comparison holds. Zero would wrongly pass as today.
  for (const difference of [daysUntil(date), timeSince(date, 'day')])
    expect([difference < 0, difference >= 0]).toEqual([false, false]);
});
