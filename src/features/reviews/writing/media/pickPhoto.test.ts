/*
 * Checks that a picked file that can't be decoded gives `null`, so that callers don't add a
 * message of their own.
 */
import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { pickPhoto } from './pickPhoto';

vi.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ assets: [{ width: 0, height: 0 }] }),
}));
// The browser's error for a file that isn't really an image.
vi.stubGlobal('createImageBitmap', () => Promise.reject(new DOMException('', 'InvalidStateError')));

test('shows a single error message for a photo that can’t be opened', async () => {
  expect(await pickPhoto('select')).toBeNull();
  // `getByRole` throws if it finds several matches, so this also proves there is only one dialog.
  expect(screen.getByRole('alertdialog').textContent).toContain("This photo can't be opened.");
});
