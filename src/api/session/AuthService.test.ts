import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EventBus } from '@/platform/eventBus';
import { AuthService } from './AuthService';

const asked = vi.fn();
const stop = EventBus.on('auth:refresh', asked);

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  stop();
});

test('every three minutes, a session that is about to end asks to be renewed', async () => {
  AuthService.scheduleRefreshCheck();
  AuthService.scheduleRefreshCheck();
  const threeMinutes = () => vi.advanceTimersByTimeAsync(180_100);
  await threeMinutes();
  expect(asked).not.toHaveBeenCalled();

  const data = { accessToken: 'a1', refreshToken: 'r1', timeToLive: 600 };
  AuthService.handleAuthResponse({ data });
  await threeMinutes();
  expect(asked).not.toHaveBeenCalled();
  await threeMinutes();
  await threeMinutes();
  expect(asked.mock.calls).toEqual([['r1'], ['r1']]);
});
