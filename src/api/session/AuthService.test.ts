import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EventBus } from '@/platform/eventBus';
import { AuthService } from './AuthService';

const onRefresh = vi.fn();
const stop = EventBus.on('auth:refresh', onRefresh);

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  stop();
});

test('checks every three minutes whether the session is about to expire, and then requests a refresh', async () => {
  AuthService.scheduleRefreshCheck();
  AuthService.scheduleRefreshCheck();
  const threeMinutes = () => vi.advanceTimersByTimeAsync(180_100);
  await threeMinutes();
  expect(onRefresh).not.toHaveBeenCalled();

  const data = { accessToken: 'a1', refreshToken: 'r1', timeToLive: 600 };
  AuthService.handleAuthResponse({ data });
  await threeMinutes();
  expect(onRefresh).not.toHaveBeenCalled();
  await threeMinutes();
  await threeMinutes();
  expect(onRefresh.mock.calls).toEqual([['r1'], ['r1']]);
});
