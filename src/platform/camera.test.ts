/*
 * Checks how the phone's code turns Expo's stored answer into a permission. Only a refusal that
 * can't be asked again leads to a new request, and the answer to that request then counts. The
 * other cases are settled by the stored answer alone.
 */
import { expect, test, vi } from 'vitest';

const System = vi.hoisted(() => ({
  getCameraPermissionsAsync: vi.fn(),
  requestCameraPermissionsAsync: vi.fn(),
}));
vi.mock('expo-camera', () => ({ Camera: System }));
const { Camera } = await vi.importActual<typeof import('./camera')>('./camera.ts');

test.each([
  ['was allowed', { status: 'granted', canAskAgain: true }, 'granted'],
  ['was never asked for', { status: 'undetermined', canAskAgain: true }, 'undetermined'],
  ['was refused once, or allowed once', { status: 'denied', canAskAgain: true }, 'undetermined'],
])('reads the permission without asking if it %s', async (_, stored, permission) => {
  System.getCameraPermissionsAsync.mockResolvedValue(stored);
  expect(await Camera.permission()).toBe(permission);
  expect(System.requestCameraPermissionsAsync).not.toHaveBeenCalled();
});

test.each([
  ['is blocked', 'denied'],
  ['isn’t blocked, because the shopper had only dismissed the question', 'granted'],
])('asks to find out that the camera %s', async (_, status) => {
  // The same stored answer in both cases, so only the new request can tell them apart.
  System.getCameraPermissionsAsync.mockResolvedValue({ status: 'denied', canAskAgain: false });
  System.requestCameraPermissionsAsync.mockResolvedValue({ status });
  expect(await Camera.permission()).toBe(status);
});
