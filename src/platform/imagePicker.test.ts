import { expect, test, vi } from 'vitest';
import { ImagePicker } from './imagePicker';

const chosen = vi.hoisted(() => ({ assets: [] as object[] }));
const resize = vi.hoisted(() => vi.fn());
// Tests get the browser's version by default. This is the phone's.
vi.mock('./jpeg', () => vi.importActual('./jpeg.ts'));
vi.mock('expo-image-picker', () => ({ launchImageLibraryAsync: async () => chosen }));
vi.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => ({
      resize,
      release() {},
      renderAsync: async () => ({ release() {}, saveAsync: async () => ({ base64: 'abc' }) }),
    }),
  },
}));

test('returns no more photos than requested, even if the shopper selects more', async () => {
  chosen.assets = Array.from({ length: 7 }, (_, photo) => ({ fileName: `${photo}.jpg` }));
  expect(await ImagePicker.severalFromLibrary(5)).toHaveLength(5);
});

test.each([
  [4032, 3024, { width: 2048 }],
  [3024, 4032, { height: 2048 }],
  [1200, 900, undefined],
])('limits a photo of %s × %s to 2048 pixels', async (width, height, size) => {
  resize.mockClear();
  chosen.assets = [{ width, height }];
  await ImagePicker.fromLibrary();
  expect(resize.mock.lastCall?.[0]).toEqual(size);
});

test('gives two photos of the same name different file names', async () => {
  chosen.assets = [{ fileName: 'image.jpg' }, { fileName: 'image.jpg' }];
  const [one, other] = await ImagePicker.severalFromLibrary(5);
  expect(one?.fileName).not.toBe(other?.fileName);
});
