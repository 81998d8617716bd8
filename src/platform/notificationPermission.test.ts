import { beforeEach, expect, test, vi } from 'vitest';

const request = vi.fn();
const phone = vi.hoisted(() => ({ OS: 'android', Version: 35 }));
vi.mock('react-native', () => ({
  PermissionsAndroid: { PERMISSIONS: { POST_NOTIFICATIONS: 'notifications' }, request },
  Platform: phone,
}));
const { NotificationPermission } = await vi.importActual<typeof import('./notificationPermission')>(
  './notificationPermission.ts',
);

beforeEach(() => request.mockReset());

test('two askers at once get the one answer of the shopper', async () => {
  let answer = (_: string) => {};
  request.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  // Android's answer while its question is open.
  request.mockResolvedValue('never_ask_again');

  const answers = [NotificationPermission.request(), NotificationPermission.request()];
  answer('granted');
  expect(await Promise.all(answers)).toEqual(['granted', 'granted']);
  expect(await NotificationPermission.request()).toBe('blocked');
});

test('up to Android 12 nobody needs to be asked', async () => {
  phone.Version = 32;
  expect(await NotificationPermission.check()).toBe('granted');
  expect(await NotificationPermission.request()).toBe('granted');
  expect(request).not.toHaveBeenCalled();
});
