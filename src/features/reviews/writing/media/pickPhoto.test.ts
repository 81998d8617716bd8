import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { pickPhoto } from './pickPhoto';

vi.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ assets: [{ width: 0, height: 0 }] }),
}));
// What a browser gives for a file that only calls itself a picture.
vi.stubGlobal('createImageBitmap', () => Promise.reject(new DOMException('', 'InvalidStateError')));

test('of a photo that cannot be opened the shopper is told once, in words', async () => {
  expect(await pickPhoto('select')).toBeNull();
  expect(screen.getByRole('alertdialog').textContent).toContain("This photo can't be opened.");
});
