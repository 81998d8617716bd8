import { expect, test, vi } from 'vitest';
import { ImagePicker } from './imagePicker';

const chosen = vi.hoisted(() => ({ assets: [] as object[] }));
const resize = vi.hoisted(() => vi.fn());
// The phone's own file: beside it stands the browser's, which tests take otherwise.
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

test('gives no more photos than were asked for, however many the shopper could choose', async () => {
  chosen.assets = Array.from({ length: 7 }, (_, photo) => ({ fileName: `${photo}.jpg` }));
  expect(await ImagePicker.severalFromLibrary(5)).toHaveLength(5);
});

test.each([
  [4032, 3024, { width: 2048 }],
  [3024, 4032, { height: 2048 }],
  [1200, 900, undefined],
])('a photo of %s × %s is made small enough to send', async (width, height, size) => {
  resize.mockClear();
  chosen.assets = [{ width, height }];
  await ImagePicker.fromLibrary();
  expect(resize.mock.lastCall?.[0]).toEqual(size);
});

test('two photos that a browser calls the same can be told apart', async () => {
  chosen.assets = [{ fileName: 'image.jpg' }, { fileName: 'image.jpg' }];
  const [one, other] = await ImagePicker.severalFromLibrary(5);
  expect(one?.fileName).not.toBe(other?.fileName);
});
