/*
 * Runs the reading and formatting functions in several time zones, since a server text must keep
 * its day while a `Date` follows the phone's clock. Each test sets the zone, and where needed the
 * clock, before it creates a local date. The hook below restores both.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { dateDayAdderOrSubtractor } from './calendar';
import {
  dayAsSent,
  formatToLongDate,
  formatToShortestDate,
  getFormattedDate,
  getFormattedDateWithCustomMonth,
  nowAsSent,
  toReadableStringDate,
} from './format';
import { getDateFromPersuadeFormat, getDay } from './read';
import { differenceInSeconds, getIsBeforeHour } from './times';
import { isToday } from './today';

afterEach(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

describe.each(['America/Los_Angeles', 'UTC', 'Asia/Tokyo'])('on a phone in %s', (zone) => {
  // Returns a function instead of running the check, so that the zone is set when the test runs
  // and not while tests are collected.
  const inZone = (check: () => void) => () => {
    vi.stubEnv('TZ', zone);
    // Proves that the zone took effect. Otherwise every group could pass in the zone of the
    // machine.
    expect(Intl.DateTimeFormat().resolvedOptions().timeZone).toBe(zone);
    check();
  };

  test(
    'shows a date from the server as the same day',
    inZone(() => {
      // All three forms are read as midnight UTC. Converted to Los Angeles time, they would show
      // September 4.
      for (const day of ['2025-09-05', '2025-09-05T00:00:00Z', '2025-09-05T00:00:00']) {
        expect(formatToShortestDate(day)).toBe('9/5/25');
        expect(formatToLongDate(day)).toBe('September 5, 2025');
        expect(getFormattedDateWithCustomMonth(day)).toBe('Sept 5, 2025');
        expect(toReadableStringDate(day)).toBe('September 5, 2025');
        expect(getDay(day)).toBe(5);
      }
      // `getFormattedDate` keeps the UTC day even late in the evening. In Tokyo this moment is
      // already September 6.
      expect(getFormattedDate('20250905233000', 'MMMM D')).toBe('September 5');
    }),
  );

  test.each([0, 12, 23])('converts a time at %i o’clock to the phone’s calendar day', (hour) =>
    inZone(() => {
      // Months count from 0, so 8 is September. The date is built from local parts and therefore
      // has the same day and hour in each zone.
      const picked = new Date(2025, 8, 5, hour, 30);
      expect(getFormattedDate(picked, 'YYYY-MM-DD')).toBe('2025-09-05');
      expect(getFormattedDate(picked.getTime(), 'M/D/YYYY')).toBe('9/5/2025');
      expect(getIsBeforeHour(picked, 12)).toBe(hour < 12);
      // With the clock at the picked time, the phone's today is September 5 in each zone.
      vi.useFakeTimers({ now: picked });
      expect(isToday('2025-09-05')).toBe(true);
      expect(isToday(new Date())).toBe(true);
      expect(isToday('2025-09-06')).toBe(false);
    })(),
  );

  test(
    'adds calendar days, even when the clocks change',
    inZone(() => {
      // In Los Angeles the clocks go forward on March 9, 2025. Adding 48 hours would end at 1:00
      // on March 10, so the hour is checked as well.
      const later = dateDayAdderOrSubtractor('2025-03-08', 2);
      expect(getFormattedDate(later, 'ddd. M/D')).toBe('Mon. 3/10');
      expect(later?.getHours()).toBe(0);
      const compact = getDateFromPersuadeFormat('20250704');
      expect(getFormattedDate(compact, 'YYYY-MM-DD')).toBe('2025-07-04');
    }),
  );
});

test('shows a timestamp from the server in the phone’s time zone', () => {
  vi.stubEnv('TZ', 'America/New_York');
  // New York is five hours behind UTC in January, so 03:05 on the 6th is 22:05 on the 5th.
  const upload = '2025-01-06T03:05:00Z';
  expect(toReadableStringDate(upload, true)).toBe('January 5, 2025 10:05 pm');
  expect(toReadableStringDate(upload, false, false, true)).toBe('Jan 5');
  expect(formatToLongDate(upload)).toBe('January 5, 2025');
});

test('sends the day and the time of the phone', () => {
  vi.stubEnv('TZ', 'America/New_York');
  vi.useFakeTimers({ now: new Date('2025-01-06T03:05:00Z') });
  expect(dayAsSent(new Date())).toBe('2025-01-05');
  expect(nowAsSent()).toBe('2025-01-05T22:05:00-05:00');
});

// Missing values and unparseable ones take the same path: `readDay` returns undefined, and each
// function falls back to its empty result.
test.each([undefined, null, '', 'soon', '2025-13-45T99:00:00Z', new Date(Number.NaN)])(
  'returns an empty string for the invalid date %o',
  (date) => {
    expect(getFormattedDate(date, 'M/D')).toBe('');
    expect(formatToLongDate(date)).toBe('');
    expect(getFormattedDateWithCustomMonth(date)).toBe('');
    expect(dateDayAdderOrSubtractor(date, 1)).toBeNull();
  },
);

// `Math.round` rounds halves towards positive infinity before the sign is dropped: 2.5 becomes 3,
// but -2.5 becomes -2 and then 2.
test('rounds half a second up if the later date is the second one, and down otherwise', () => {
  expect(differenceInSeconds(0, 2500)).toBe(3);
  expect(differenceInSeconds(2500, 0)).toBe(2);
});
