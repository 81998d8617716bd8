import dayjs from 'dayjs';
import { describe, expect, test } from 'vitest';
import { StoreDetailsModel, StoreHoursContentModel } from '../data/models';
import { computeStoreHours } from './computeStoreHours';
import { haversineDistance } from './distance';
import { closingSoon, hoursText, isOpenNow, isStoreOpen } from './openingHours';

// 2026-12-21 is a Monday.
const monday = (time: string) => dayjs(`2026-12-21T${time}`);

describe('open at a moment', () => {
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
  ])('%s to %s at %s: %s', (open, close, time, expected) => {
    expect(isStoreOpen(monday(time), open, close)).toBe(expected);
  });
});

describe('a store with its week', () => {
  const hours = StoreHoursContentModel({
    mondayOpen: '9:00 AM',
    mondayClose: '9:00 PM',
    isClosedTuesday: true,
    tuesdayMessage: 'Closed for inventory',
    isClosedWednesday: true,
    wednesdayMessage: ' ',
    thursdayClose: '1:00 AM',
    thursdayOpen: '10:00 AM',
  });

  test('the hours of the day in words', () => {
    expect(hoursText(undefined)).toBeNull();
    expect(hoursText(hours, monday('12:00'))).toBe('9:00 AM - 9:00 PM');
    expect(hoursText(hours, monday('12:00').add(1, 'day'))).toBe('Closed for inventory');
    expect(hoursText(hours, monday('12:00').add(2, 'day'))).toBe('Closed');
  });

  test('closed days and days without hours are never open', () => {
    expect(isOpenNow(hours, monday('12:00'))).toBe(true);
    expect(isOpenNow(hours, monday('12:00').add(1, 'day'))).toBe(false);
    expect(isOpenNow(hours, monday('12:00').subtract(1, 'day'))).toBe(false);
    expect(isOpenNow(undefined, monday('12:00'))).toBe(false);
  });

  test.each([
    ['20:29:00', false],
    ['20:30:00', true],
    ['20:59:00', true],
    ['20:59:30', false],
    ['21:00:00', false],
  ])('closing soon at %s: %s', (time, shouldShow) => {
    expect(closingSoon(hours, monday(time)).shouldShow).toBe(shouldShow);
  });

  test('a store that closes after midnight gives no warning in the evening', () => {
    expect(closingSoon(hours, monday('23:45').add(3, 'day')).shouldShow).toBe(false);
  });
});

test('the next opening: today, the next day with hours, or none', () => {
  const details = StoreDetailsModel({ weekdayOpenTime: '9:00 AM', weekdayCloseTime: '9:00 PM' });
  const [FRIDAY, SUNDAY] = [5, 0];
  expect(computeStoreHours(details, FRIDAY, '08:00')).toMatchObject({
    isOpen: false,
    nextOpen: { dayOfWeek: 'Friday', open: '9:00 AM' },
  });
  expect(computeStoreHours(details, FRIDAY, '12:00')).toMatchObject({
    isOpen: true,
    currentHours: { close: '9:00 PM' },
    nextOpen: { dayOfWeek: 'Monday' },
  });
  expect(computeStoreHours(details, SUNDAY, '12:00')?.isOpen).toBe(false);
  expect(computeStoreHours(StoreDetailsModel(), SUNDAY, '12:00')?.nextOpen.open).toBe('');
  expect(computeStoreHours(null, SUNDAY, '12:00')).toBeNull();
});

test('distances are in miles, at least one', () => {
  expect(haversineDistance(44.98, -93.27, 44.98, -93.27)).toBe(1);
  // One degree of latitude.
  expect(haversineDistance(44, -93, 45, -93)).toBeCloseTo(69.09, 1);
});
