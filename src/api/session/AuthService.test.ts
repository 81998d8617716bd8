import { configureStore } from '@reduxjs/toolkit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type AppStore, connectStore } from '@/core/store/store';
import { AuthService } from './AuthService';

const renewSession = vi.fn(async () => {});
const store = configureStore({
  reducer: () => ({}),
  middleware: (getDefault) => getDefault({ thunk: { extraArgument: { renewSession } } }),
});
connectStore(store as unknown as AppStore);

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('checks every three minutes whether the session is about to expire, and then renews it', async () => {
  AuthService.scheduleRefreshCheck();
  AuthService.scheduleRefreshCheck();
  const threeMinutes = () => vi.advanceTimersByTimeAsync(180_100);
  await threeMinutes();
  expect(renewSession).not.toHaveBeenCalled();

  const data = { accessToken: 'a1', refreshToken: 'r1', timeToLive: 600 };
  AuthService.handleAuthResponse({ data });
  await threeMinutes();
  expect(renewSession).not.toHaveBeenCalled();
  await threeMinutes();
  await threeMinutes();
  expect(renewSession).toHaveBeenCalledTimes(2);
});
