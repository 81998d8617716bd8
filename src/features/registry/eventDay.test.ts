/*
 * Checks that an event's date stays the same calendar day wherever the phone is, and that days are
 * counted by the calendar rather than in hours. Only `Date` is faked, and tests move the clock or
 * the time zone before they create or compare dates.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { formatToLongDate } from '@/core/dates/format';
import { asEventDate, daysUntilEvent, eventDayOf, isEventAhead, isEventPassed } from './eventDay';
import { selectActiveRegistryIds } from './selectors';

const zone = process.env.TZ;
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => {
  vi.useRealTimers();
  process.env.TZ = zone;
});

test.each(['Pacific/Pago_Pago', 'America/New_York', 'UTC', 'Asia/Tokyo', 'Pacific/Kiritimati'])(
  'a date that was chosen in %s is the same in every time zone',
  (timeZone) => {
    // Node applies the new zone to dates from here on, so this precedes the first `new Date`. The
    // zones range from UTC-11 to UTC+14.
    process.env.TZ = timeZone;
    for (const hour of [0, 12, 23]) {
      const sent = asEventDate(new Date(2027, 5, 14, hour, 30));
      expect(sent).toBe('2027-06-14');
      // Midnight UTC on June 14 is still 13:00 on June 13 in Pago Pago, so the time in the answer
      // must not shift the day.
      for (const answered of [sent, `${sent}T00:00:00.000Z`]) {
        expect(formatToLongDate(answered)).toBe('June 14, 2027');
        expect(eventDayOf(answered)).toEqual(new Date(2027, 5, 14));
      }
    }
  },
);

// At 21:00 the evening before, three hours remain but the count is 1; 25 hours before it is 2.
test.each([
  ['the evening before', new Date(2027, 5, 13, 21), 1, true, false],
  ['25 hours before', new Date(2027, 5, 12, 23), 2, true, false],
  ['the morning of the day', new Date(2027, 5, 14, 0, 5), 0, true, false],
  ['the last minutes of the day', new Date(2027, 5, 14, 23, 55), 0, true, false],
  ['the day after', new Date(2027, 5, 15, 0, 5), -1, false, true],
])('counts the days until an event: %s', (_, now, days, isAhead, isPassed) => {
  vi.setSystemTime(now);
  expect(daysUntilEvent('2027-06-14')).toBe(days);
  expect(isEventAhead('2027-06-14')).toBe(isAhead);
  expect(isEventPassed('2027-06-14')).toBe(isPassed);
});

test('no product can be added to a registry after its event, even if the app stays open', () => {
  const accountRegistries = { r1: { id: 'r1', eventDate: '2027-06-14' } };
  const registry = { accountRegistryIds: ['r1'], accountRegistries };
  // Passes the same `registry` object each time, so a result cached by that object alone would
  // still contain r1 after midnight.
  const active = () => selectActiveRegistryIds({ registry } as never);
  vi.setSystemTime(new Date(2027, 5, 14, 23, 58));
  expect(active()).toEqual(['r1']);
  vi.setSystemTime(new Date(2027, 5, 15, 0, 2));
  expect(active()).toEqual([]);
});

// Both checks are false, so neither may be replaced by the negation of the other.
test.each(['', null, 'soon'])(
  'the invalid date "%s" is neither in the future nor in the past',
  (eventDate) => {
    expect(daysUntilEvent(eventDate)).toBeNull();
    expect([isEventAhead(eventDate), isEventPassed(eventDate)]).toEqual([false, false]);
  },
);
