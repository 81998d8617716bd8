import { expect, test, vi } from 'vitest';
import { ImagePicker } from './imagePicker';

const chosen = Array.from({ length: 7 }, (_, photo) => ({ fileName: `${photo}.jpg` }));
vi.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ assets: chosen }),
}));

test('gives no more photos than were asked for, however many the shopper could choose', async () => {
  expect(await ImagePicker.severalFromLibrary(5)).toHaveLength(5);
});
