/*
 * Checks both ends of `waitForAuth`: a guest session that arrives late, and one that never
 * arrives. Each test starts without stored credentials, and cleans up its timers and trouble
 * before renewing the session.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { renewSession } from '@/api/session/renewSession';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { waitForAuth } from './waiting';

const sandbox = testSandbox();

beforeEach(async () => {
  testStore();
  await AuthService.deleteAuth();
});
afterEach(async () => {
  vi.useRealTimers();
  sandbox().clearTrouble();
  await renewSession();
});

test('resolves as soon as there is a session', async () => {
  sandbox().trouble({ path: '/v5/auth/guest', delay: 100 });
  await waitForAuth();
  expect(AuthService.isGuest).toBe(true);
});

test('resolves after 15 seconds, even without a session', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  sandbox().trouble({ path: '/v5/auth/guest', status: 503, times: 1000 });
  const hasEnded = vi.fn();
  waitForAuth().then(hasEnded);
  // Stops one millisecond short of the limit, then reaches it: 14,999 + 1 = 15,000. A shorter or a
  // longer wait would fail.
  await vi.advanceTimersByTimeAsync(14_999);
  expect(hasEnded).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(hasEnded).toHaveBeenCalled();
  expect(AuthService.isAuthenticated).toBe(false);
});
