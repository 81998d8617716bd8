/*
 * Tests opening hours at three levels: the comparison of one time with a pair of hours, the
 * selectors for a store's weekly hours, and the search for the next opening. The selectors read
 * the clock themselves, so those tests set a fake time and time zone first, and both are restored
 * after each test.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { testStore } from '@/testing/store';
import { StoreDetailsModel, StoreHoursContentModel } from '../models';
import { computeStoreHours } from './computeStoreHours';
import { isStoreOpen } from './openingHours';
import {
  selectIsStoreOpenById,
  selectSelectedStoreHoursString,
  selectShouldShowClosingSoonWarning,
} from './selectors';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

// Times are compared as minutes from midnight. A closing time that isn't after the opening gets
// 1440 added: from 10:00 AM to 1:00 AM is 600 to 1500, so 23:30 (1410) is open, but 00:30 (30)
// comes before 600 and is closed. Invalid or empty times become NaN, for which each comparison is
// false.
test.each([
  ['9:00 AM', '9:00 PM', '08:59:59', false],
  ['9:00 AM', '9:00 PM', '09:00:00', true],
  ['9:00 AM', '9:00 PM', '20:59:59', true],
  ['9:00 AM', '9:00 PM', '21:00:00', false],
  ['12:00 PM', '12:00 AM', '11:59:00', false],
  ['12:00 PM', '12:00 AM', '23:59:00', true],
  ['10:00 AM', '1:00 AM', '23:30:00', true],
  ['10:00 AM', '1:00 AM', '00:30:00', false],
  ['nonsense', '9:00 PM', '12:00:00', false],
  ['9:00 AM', '', '12:00:00', false],
])('open from %s to %s, a store is open at %s: %s', (open, close, time, expected) => {
  expect(isStoreOpen(new Date(`2026-12-21T${time}`), open, close)).toBe(expected);
});

// The dates below have no zone, so they are read as local time and the same expectations hold in
// each zone.
describe.each(['UTC', 'America/Los_Angeles', 'Pacific/Auckland'])('on a phone in %s', (zone) => {
  const hours = StoreHoursContentModel({
    mondayOpen: '9:00 AM',
    mondayClose: '9:00 PM',
    isClosedTuesday: true,
    tuesdayMessage: 'Closed for inventory',
    isClosedWednesday: true,
    wednesdayMessage: ' ',
    thursdayOpen: '10:00 AM',
    thursdayClose: '1:00 AM',
  });
  const { select } = testStore({
    stores: () => ({ selectedStoreId: '098', storeHours: { '098': hours } }),
  });
  const warning = 'Closing soon! This store closes at 9:00 PM.';

  // The warning needs 1 to 30 whole minutes before closing: 20:29 leaves 31 and 20:30 leaves 30.
  // At 20:59:30 the remaining half minute is rounded down to 0, so the warning has gone though the
  // store is still open.
  test.each([
    ['Monday', '2026-12-21T20:29:00', '9:00 AM - 9:00 PM', true, ''],
    ['Monday', '2026-12-21T20:30:00', '9:00 AM - 9:00 PM', true, warning],
    ['Monday', '2026-12-21T20:59:00', '9:00 AM - 9:00 PM', true, warning],
    ['Monday', '2026-12-21T20:59:30', '9:00 AM - 9:00 PM', true, ''],
    ['Monday', '2026-12-21T21:00:00', '9:00 AM - 9:00 PM', false, ''],
    ['Tuesday', '2026-12-22T00:00:00', 'Closed for inventory', false, ''],
    ['Wednesday', '2026-12-23T12:00:00', 'Closed', false, ''],
    ['Thursday', '2026-12-24T23:59:00', '10:00 AM - 1:00 AM', true, ''],
    ['Sunday without hours', '2026-12-27T12:00:00', ' - ', false, ''],
  ])('%s, %s', (_, time, text, isOpen, message) => {
    // The zone has to be set before `new Date(time)` interprets the text on the next line.
    vi.stubEnv('TZ', zone);
    vi.useFakeTimers({ now: new Date(time) });
    expect(select(selectSelectedStoreHoursString)).toBe(text);
    expect(select((state) => selectIsStoreOpenById(state, '098'))).toBe(isOpen);
    // The copy gives the memoized selector a new argument. With the same state object it could
    // return its earlier result, although the clock has moved.
    expect(select((state) => selectShouldShowClosingSoonWarning({ ...state }, '098'))).toEqual({
      shouldShow: message !== '',
      message,
    });
  });
});

test('without hours, returns no text and treats the store as closed', () => {
  const { select } = testStore({ stores: () => ({ selectedStoreId: '098', storeHours: {} }) });
  expect(select(selectSelectedStoreHoursString)).toBeNull();
  expect(select((state) => selectIsStoreOpenById(state, '098'))).toBe(false);
  expect(select((state) => selectShouldShowClosingSoonWarning(state, '098').shouldShow)).toBe(
    false,
  );
});

test('finds the next opening, today or on a later day', () => {
  const details = StoreDetailsModel({ weekdayOpenTime: '9:00 AM', weekdayCloseTime: '9:00 PM' });
  const [FRIDAY, SUNDAY] = [5, 0];
  expect(computeStoreHours(details, FRIDAY, '08:00')).toMatchObject({
    isOpen: false,
    nextOpen: { dayOfWeek: 'Friday', open: '9:00 AM' },
  });
  // Friday's opening has passed, and Saturday and Sunday have no hours, so the search ends three
  // days ahead: (5 + 3) % 7 is 1, Monday.
  expect(computeStoreHours(details, FRIDAY, '12:00')).toMatchObject({
    isOpen: true,
    currentHours: { close: '9:00 PM' },
    nextOpen: { dayOfWeek: 'Monday' },
  });
  expect(computeStoreHours(details, SUNDAY, '12:00')).toMatchObject({
    isOpen: false,
    currentHours: { open: '', dayOfWeek: 'Sunday' },
    nextOpen: { dayOfWeek: 'Monday' },
  });
  // Without an opening on any day, the next one is an empty text rather than null.
  expect(computeStoreHours(StoreDetailsModel(), SUNDAY, '12:00')?.nextOpen.open).toBe('');
  expect(computeStoreHours(null, SUNDAY, '12:00')).toBeNull();
});
