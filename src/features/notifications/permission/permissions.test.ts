/*
 * Checks how notification permissions are read, requested and reported, with the phone's two
 * permission calls replaced by spies. The tests count the requests and search the collected
 * reports for the calls they expect. Storage, reports and spies are all reset before each test,
 * since an earlier request or answer would change the counts.
 */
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
  // Resetting also drops earlier calls and one-time answers. The default "denied" keeps tests from
  // registering a push token unless they grant the permission.
  request.mockReset().mockResolvedValue('denied');
  check.mockReset().mockResolvedValue('denied');
});

test.each([
  ['granted', 'true'],
  ['limited', 'true'],
  ['denied', 'false'],
  ['blocked', 'false'],
  ['unavailable', 'false'],
] as const)('reports the permission "%s" as %s', async (status, allowed) => {
  check.mockResolvedValue(status);
  expect(await checkNotificationPermissions()).toBe(status);
  expect(reported('setUserProperty')).toMatchObject([{ details: ['notifications', allowed] }]);
});

test('treats the permission as denied if the phone reports an error', async () => {
  // The error must not reach the caller: the result is null, and analytics still gets "false".
  check.mockRejectedValue(new Error('No such service'));
  expect(await checkNotificationPermissions()).toBeNull();
  expect(reported('setUserProperty')).toMatchObject([{ details: ['notifications', 'false'] }]);
});

test('doesn’t ask at the start before the onboarding is complete, and asks only once after that', async () => {
  await requestUserPermission();
  expect(request).not.toHaveBeenCalled();
  await KeyValueStore.setItem(AsyncStorageKeys.ONBOARDING_COMPLETE, 'true');
  await requestUserPermission();
  await requestUserPermission();
  expect(request).toHaveBeenCalledOnce();

  // Starts over with empty storage. The direct request is the second call in total, and the start
  // after it must not add a third.
  await KeyValueStore.clear();
  await requestNotificationPermissions();
  await KeyValueStore.setItem(AsyncStorageKeys.ONBOARDING_COMPLETE, 'true');
  await requestUserPermission();
  expect(request).toHaveBeenCalledTimes(2);
});

test('asks again at the next start if the phone couldn’t ask, as in the background', async () => {
  await KeyValueStore.setItem(AsyncStorageKeys.ONBOARDING_COMPLETE, 'true');
  request.mockRejectedValueOnce(new Error('No screen to ask on'));
  // The first try fails and doesn't count as asked, the second gets an answer, and the third stays
  // silent: two requests for three starts.
  for (const _ of ['in the background', 'opened', 'opened again']) await requestUserPermission();
  expect(request).toHaveBeenCalledTimes(2);
});

test.each(['check', 'request'])(
  'registers the push token as soon as notifications are allowed: %s',
  async (way) => {
    check.mockResolvedValue('granted');
    request.mockResolvedValue('granted');
    // Both ways must lead to the registration: finding the permission already granted at the
    // start, and being granted it on request.
    await (way === 'check' ? requestUserPermission() : requestNotificationPermissions());
    // The token may be registered after the call has returned, so the test waits for the report.
    await vi.waitFor(() => expect(reported('setPushToken')).toHaveLength(1));
  },
);
