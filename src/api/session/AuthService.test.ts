/*
 * Checks the timing of session renewals and the deletion of a session that is still being stored.
 * Fake timers let minutes pass at once, so time moves only when a test advances it.
 */
import { configureStore } from '@reduxjs/toolkit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LocalStore } from '@/core/config/storageKeys';
import { sleep } from '@/core/sleep';
import { type AppStore, connectStore } from '@/core/store/store';
import { EventBus } from '@/platform/eventBus';
import { SecureStore } from '@/platform/secureStore';
import { AuthService } from './AuthService';

connectStore(configureStore({ reducer: () => ({}) }) as unknown as AppStore);

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('checks every three minutes whether the session is about to expire, and then requests a renewal', async () => {
  const renew = vi.fn();
  EventBus.on('auth:refresh', renew);
  AuthService.scheduleRefreshCheck();
  // The second call must not add another timer, or the renewals counted below would double.
  AuthService.scheduleRefreshCheck();
  // The extra 100 ms make sure that the check due after three minutes has run.
  const threeMinutes = () => vi.advanceTimersByTimeAsync(180_100);
  await threeMinutes();
  expect(renew).not.toHaveBeenCalled();

  // The session lasts 600 seconds. About 420 are left at the next check, which is enough; at the
  // two after it, about 240 and 60 are left, and each requests a renewal.
  const data = { accessToken: 'a1', refreshToken: 'r1', timeToLive: 600 };
  AuthService.handleAuthResponse({ data });
  await threeMinutes();
  expect(renew).not.toHaveBeenCalled();
  await threeMinutes();
  await threeMinutes();
  expect(renew).toHaveBeenCalledTimes(2);
});

test('deletes the session from the phone even if the phone is still storing it', async () => {
  const { setItem } = SecureStore;
  const storing = vi.spyOn(SecureStore, 'setItem').mockImplementation(async (...item) => {
    await sleep(1000);
    await setItem(...item);
  });
  AuthService.handleAuthResponse({ data: { accessToken: 'a1', refreshToken: 'r1' } });
  // Called while the slowed storing is still waiting, so a late write could bring the session
  // back.
  AuthService.deleteAuth();
  await vi.advanceTimersByTimeAsync(5000);
  storing.mockRestore();
  expect(await SecureStore.getItem(LocalStore.RefreshToken)).toBeNull();
});
