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

test('two requests at the same time get the same answer', async () => {
  let answer = (_: string) => {};
  request.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  // Android's answer to another request while the first one is open.
  request.mockResolvedValue('never_ask_again');

  const answers = [NotificationPermission.request(), NotificationPermission.request()];
  answer('granted');
  expect(await Promise.all(answers)).toEqual(['granted', 'granted']);
  expect(await NotificationPermission.request()).toBe('blocked');
});

test('needs no permission up to Android 12', async () => {
  phone.Version = 32;
  expect(await NotificationPermission.check()).toBe('granted');
  expect(await NotificationPermission.request()).toBe('granted');
  expect(request).not.toHaveBeenCalled();
});
