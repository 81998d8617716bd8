import { beforeEach, expect, test, vi } from 'vitest';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { KeyValueStore } from '@/platform/keyValueStore';
import { NotificationPermission } from '@/platform/notificationPermission';
import {
  checkNotificationPermissions,
  requestNotificationPermissions,
  requestUserPermission,
} from './permissions';

const request = vi.spyOn(NotificationPermission, 'request');
const check = vi.spyOn(NotificationPermission, 'check');
const reported = (call: string) =>
  (globalThis.__reports ?? []).filter((report) => report.call === call);

beforeEach(async () => {
  await KeyValueStore.clear();
  globalThis.__reports = [];
  request.mockReset().mockResolvedValue('denied');
  check.mockReset().mockResolvedValue('denied');
});

test.each([
  ['granted', 'true'],
  ['limited', 'true'],
  ['denied', 'false'],
  ['blocked', 'false'],
  ['unavailable', 'false'],
] as const)('%s is reported as %s', async (status, allowed) => {
  check.mockResolvedValue(status);
  expect(await checkNotificationPermissions()).toBe(status);
  expect(reported('setUserProperty')).toMatchObject([{ details: ['notifications', allowed] }]);
});

test('a phone that cannot tell counts as not allowed', async () => {
  check.mockRejectedValue(new Error('No such service'));
  expect(await checkNotificationPermissions()).toBeNull();
  expect(reported('setUserProperty')).toMatchObject([{ details: ['notifications', 'false'] }]);
});

test('no start asks before onboarding, which asks by itself, nor twice after it', async () => {
  await requestUserPermission();
  expect(request).not.toHaveBeenCalled();
  await KeyValueStore.setItem(AsyncStorageKeys.ONBOARDING_COMPLETE, 'true');
  await requestUserPermission();
  await requestUserPermission();
  expect(request).toHaveBeenCalledOnce();

  await KeyValueStore.clear();
  await requestNotificationPermissions();
  await KeyValueStore.setItem(AsyncStorageKeys.ONBOARDING_COMPLETE, 'true');
  await requestUserPermission();
  expect(request).toHaveBeenCalledTimes(2);
});

test('whom the phone could not ask, as in the background, is asked at the next start', async () => {
  await KeyValueStore.setItem(AsyncStorageKeys.ONBOARDING_COMPLETE, 'true');
  request.mockRejectedValueOnce(new Error('No screen to ask on'));
  for (const _ of ['in the background', 'opened', 'opened again']) await requestUserPermission();
  expect(request).toHaveBeenCalledTimes(2);
});

test.each(['check', 'request'])(
  'once the phone may show messages, it can be reached: %s',
  async (way) => {
    check.mockResolvedValue('granted');
    request.mockResolvedValue('granted');
    await (way === 'check' ? requestUserPermission() : requestNotificationPermissions());
    await vi.waitFor(() => expect(reported('setPushToken')).toHaveLength(1));
  },
);
