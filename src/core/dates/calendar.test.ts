/*
 * Checks month arithmetic, day lists and picker limits on local dates. The tables hold text
 * instead of `Date` objects, because a text without an offset must be parsed after the test has
 * set its time zone.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { addMonths, daysOfMonth, isOffered, moveToDay, nearestMonth } from './calendar';

afterEach(() => void vi.unstubAllEnvs());

const at = (text: string) => new Date(text);

// Minus 216 months leads from February 29, 2028 to February 2010, which has only 28 days, so the
// day is clamped.
test.each([
  ['2027-01-31T10:00', 1, '2027-02-28T10:00'],
  ['2028-02-29T10:00', -12 * 18, '2010-02-28T10:00'],
  ['2027-12-15T23:59', 1, '2028-01-15T23:59'],
  // The clocks change in between.
  ['2027-03-01T00:00', 1, '2027-04-01T00:00'],
])('from %s, %i months lead to %s', (date, months, expected) => {
  vi.stubEnv('TZ', 'America/New_York');
  expect(addMonths(at(date), months)).toEqual(at(expected));
});

test('lists each day of a month once, even if the clocks change', () => {
  vi.stubEnv('TZ', 'America/New_York');
  for (const month of ['2027-03-01T00:00', '2027-11-01T00:00', '2028-02-01T00:00']) {
    const days = daysOfMonth(at(month));
    // A day repeated or skipped at a clock change would break the sequence 1, 2, 3 and so on.
    expect(days.map((day) => day.getDate())).toEqual(days.map((_, index) => index + 1));
    expect(new Set(days.map((day) => day.getMonth()))).toEqual(new Set([at(month).getMonth()]));
  }
});

// January 31 first becomes February 28 when the month is set, and only then the 3rd. Setting the
// day before the month would give another result for some dates.
test('keeps the time of day when a date moves to a shorter month', () => {
  expect(moveToDay(at('2027-01-31T17:45'), at('2027-02-03T00:00'))).toEqual(at('2027-02-03T17:45'));
});

test.each([
  ['2027-05-31T23:59', '2027-06-01T00:00', false, false],
  ['2027-06-09T23:59', '2027-06-01T00:00', false, true],
  ['2027-06-10T00:00', '2027-06-01T00:00', true, true],
  ['2027-07-10T23:59', '2027-07-01T00:00', true, true],
  ['2027-07-11T00:00', '2027-07-01T00:00', false, true],
  ['2027-08-01T00:00', '2027-07-01T00:00', false, false],
])('with limits in June and July, %s belongs to the month of %s', (date, month, isDay, isMonth) => {
  // Both limits are at noon, yet midnight on June 10 and 23:59 on July 10 are offered, because
  // `isOffered` compares whole days or months.
  const limits = { minimumDate: at('2027-06-10T12:00'), maximumDate: at('2027-07-10T12:00') };
  expect(nearestMonth(at(date), limits)).toEqual(at(month));
  expect(isOffered(at(date), 'day', limits)).toBe(isDay);
  expect(isOffered(at(date), 'month', limits)).toBe(isMonth);
});
