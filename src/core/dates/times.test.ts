/*
 * Checks the conversion between 12-hour and 24-hour times, then feeds converted opening hours into
 * `compareTime`, as a store's open state needs both.
 */
import { expect, test } from 'vitest';
import { compareTime, convertTo12Hour, convertTo24Hour, createDayMapping } from './times';

test.each([
  ['9:00 AM', '09:00'],
  ['12:15 PM', '12:15'],
  ['12:30 AM', '00:30'],
  ['1:05 PM', '13:05'],
  ['9:00', ''],
  ['by appointment', ''],
  ['', ''],
])('convertTo24Hour turns %j into %j', (time, expected) => {
  expect(convertTo24Hour(time)).toBe(expected);
  // Valid times must survive the way back unchanged. Invalid ones have become an empty string and
  // are left out.
  if (expected) expect(convertTo12Hour(expected)).toBe(time);
});

test('includes the opening and the closing minute, and doesn’t support closing after midnight', () => {
  const days = createDayMapping({
    weekdayOpenTime: '9:00 AM',
    weekdayCloseTime: '9:00 PM',
    saturdayOpenTime: '8:00 AM',
    saturdayCloseTime: '1:00 AM',
    sundayOpenTime: '',
    sundayCloseTime: '',
  });
  const isOpen = (day: number, time: string) =>
    compareTime(time, days[day]?.openTime ?? '', days[day]?.closeTime ?? '');
  expect(days[5]).toEqual({ openTime: '09:00', closeTime: '21:00', dayOfWeek: 'Friday' });
  expect(isOpen(1, '09:00')).toBe(true);
  expect(isOpen(1, '21:00')).toBe(true);
  expect(isOpen(1, '21:01')).toBe(false);
  // Closing at 1:00 AM counts as minute 60 of the same day, so 23:00, minute 1380, is too late.
  expect(isOpen(6, '23:00')).toBe(false);
  // Empty hours become NaN minutes, and comparisons with NaN are false, so the day counts as
  // closed.
  expect(isOpen(0, '12:00')).toBe(false);
});
