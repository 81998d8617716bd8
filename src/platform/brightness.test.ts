/*
 * Runs the phone's module, imported by its full file name, against a mock whose level can't be
 * read: raise() would reject if it waited for that reading.
 */
import { setBrightnessAsync } from 'expo-brightness';
import { expect, test, vi } from 'vitest';

vi.mock('expo-brightness', () => ({
  getBrightnessAsync: () => Promise.reject(new Error('screen_auto_brightness_adj not found')),
  setBrightnessAsync: vi.fn(),
}));

test('brightens an Android screen even if its current level cannot be read', async () => {
  const { Brightness } = await vi.importActual<typeof import('./brightness')>('./brightness.ts');
  await Brightness.raise();
  expect(setBrightnessAsync).toHaveBeenCalledWith(1);
});
