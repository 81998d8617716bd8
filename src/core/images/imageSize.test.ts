import { expect, test } from 'vitest';
import { IMAGE_SERVER_BASEURL } from '@/core/config/environment';
import { ImageUtility } from './imageSize';

const { getImageSize, getImages } = ImageUtility;
const page = 'https://pictures.example/tent';

test.each([
  [getImageSize(page, 120), `${page}?w=500&h=500&qlt=100`],
  [getImageSize(page, 750.9, 80), `${page}?w=750&h=750&qlt=80`],
  [getImageSize(page, 2400), `${page}?w=2000&h=2000&qlt=100`],
  [getImageSize(`${page}?wid=90`), `${page}?wid=90`],
  [getImageSize(`${page}?fmt=webp`), `${page}?fmt=webp&w=500&h=500&qlt=100`],
  [
    getImageSize(`${IMAGE_SERVER_BASEURL}/tent`),
    `${IMAGE_SERVER_BASEURL}/tent?wid=500&hei=500&qlt=100`,
  ],
])('requests %s', (address, expected) => {
  expect(address).toBe(expected);
});

test('leaves missing images out of a list', () => {
  expect(getImages([page, '', null])).toEqual([{ uri: getImageSize(page) }]);
});
