/*
 * Steps a fake clock through four seconds and records when the indicator is visible, for loading
 * that is short, slightly long and long.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { useLoadingIndicatorDelay } from './useLoadingIndicatorDelay';

// Runs after a failed test too, so fake timers can't leak into the next one.
afterEach(() => {
  vi.useRealTimers();
});

test.each([
  [1000, undefined, undefined],
  [1700, 1500, 2000],
  [3000, 1500, 3000],
])('when loading takes %i ms, the indicator shows from %s to %s ms', (duration, from, until) => {
  vi.useFakeTimers();
  const shown: number[] = [];
  const { result, rerender } = renderHook(useLoadingIndicatorDelay, { initialProps: true });
  for (let time = 100; time <= 4000; time += 100) {
    act(() => vi.advanceTimersByTime(100));
    // Loading ends before the sample is taken, so at 3000 ms the indicator already counts as
    // hidden.
    if (time === duration) rerender(false);
    if (result.current) shown.push(time);
  }
  expect(shown.at(0)).toBe(from);
  // The end is exclusive: hidden at 2000 means last seen at 1900. `until &&` keeps undefined for
  // the case that shows nothing.
  expect(shown.at(-1)).toBe(until && until - 100);
});
