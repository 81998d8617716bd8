import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { RootState } from '@/core/store/state';
import { waitForAuth } from './waiting';

const auth = { isAuthenticated: false };
const state = () => ({ auth }) as RootState;
const wait = () => {
  const hasEnded = vi.fn();
  waitForAuth(state).then(hasEnded);
  return hasEnded;
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  auth.isAuthenticated = false;
});
afterEach(() => vi.useRealTimers());

test('resolves as soon as there is a session', async () => {
  const hasEnded = wait();
  await vi.advanceTimersByTimeAsync(700);
  auth.isAuthenticated = true;
  expect(hasEnded).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(50);
  expect(hasEnded).toHaveBeenCalled();

  const hasEndedAtOnce = wait();
  await vi.advanceTimersByTimeAsync(0);
  expect(hasEndedAtOnce).toHaveBeenCalled();
  expect(console.warn).not.toHaveBeenCalled();
});

test('resolves after 15 seconds, even without a session', async () => {
  const hasEnded = wait();
  await vi.advanceTimersByTimeAsync(14_999);
  expect(hasEnded).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(hasEnded).toHaveBeenCalled();
  expect(console.warn).toHaveBeenCalledOnce();
});
