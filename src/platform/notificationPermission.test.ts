import { expect, test, vi } from 'vitest';

const request = vi.fn();
vi.mock('react-native', () => ({
  PermissionsAndroid: { PERMISSIONS: { POST_NOTIFICATIONS: 'notifications' }, request },
  Platform: { OS: 'android', Version: 35 },
}));

test('two askers at once get the one answer of the shopper', async () => {
  const { NotificationPermission } = await vi.importActual<
    typeof import('./notificationPermission')
  >('./notificationPermission.ts');
  let answer = (_: string) => {};
  request.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  // Android's answer while its question is open.
  request.mockResolvedValue('never_ask_again');

  const answers = [NotificationPermission.request(), NotificationPermission.request()];
  answer('granted');
  expect(await Promise.all(answers)).toEqual(['granted', 'granted']);
  expect(await NotificationPermission.request()).toBe('blocked');
});
