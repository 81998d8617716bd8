/*
 * Renders the hook under a fake date, changes the zone or the clock, and checks that returning to
 * the app makes it read the day again.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { useToday } from './useToday';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

const returnToApp = () => act(() => void document.dispatchEvent(new Event('visibilitychange')));

test('begins at midnight of the new time zone after a flight', () => {
  vi.stubEnv('TZ', 'America/New_York');
  // Only `Date` is faked. Timers stay real, so moving the clock doesn't fire the minute timer, and
  // the update comes from the event.
  vi.useFakeTimers({ now: new Date(2027, 6, 14, 12), toFake: ['Date'] });
  const { result } = renderHook(useToday);
  expect(result.current).toEqual(new Date(2027, 6, 14));
  vi.stubEnv('TZ', 'America/Denver');
  returnToApp();
  // Still July 14, but this date is now built in Denver, where midnight comes two hours later than
  // in New York.
  expect(result.current).toEqual(new Date(2027, 6, 14));
});

// The day must follow the clock in both directions, not only forward.
test.each([
  ['over midnight', new Date(2027, 6, 15, 0, 2), 15],
  ['after its clock was set back', new Date(2027, 6, 12, 9), 12],
])('is the phone’s day %s', (_, later, day) => {
  vi.useFakeTimers({ now: new Date(2027, 6, 14, 23, 58), toFake: ['Date'] });
  const { result } = renderHook(useToday);
  vi.setSystemTime(later);
  returnToApp();
  expect(result.current).toEqual(new Date(2027, 6, day));
});
