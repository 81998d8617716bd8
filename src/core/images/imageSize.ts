import type { ImageSourcePropType } from 'react-native';
import { IMAGE_SERVER_BASEURL } from '@/core/config/environment';
import { ImageAssets } from '@/core/images/bundled';

/** In pixels. */
const MIN_SIZE = 500;
const MAX_SIZE = 2000;
const HAS_WIDTH = /[?&]w(id)?=/;

/** Adds a width and height of `length` pixels to an image URL, unless it already has a width. */
function getSquare(address: string, length: number, quality?: number): string {
  if (HAS_WIDTH.test(address)) return address;
  const [width, height] = address.includes(IMAGE_SERVER_BASEURL) ? ['wid', 'hei'] : ['w', 'h'];
  const join = address.includes('?') ? '&' : '?';
  const size = `${width}=${length}&${height}=${length}`;
  return `${address}${join}${size}${quality ? `&qlt=${quality}` : ''}`;
}

/**
 * Requests a square image between `MIN_SIZE` and `MAX_SIZE`. All smaller sizes share one URL, so
 * that the image is cached once.
 */
const getImageSize = (address = '', size = MIN_SIZE, quality = 100): string =>
  getSquare(address, Math.min(Math.max(Math.floor(size), MIN_SIZE), MAX_SIZE), quality);

/** The source for an `Image`; a placeholder if there is no address. */
const getImage = (address?: string | null, size?: number, quality?: number): ImageSourcePropType =>
  address ? { uri: getImageSize(address, size, quality) } : ImageAssets.placeholder;

const getImages = (
  addresses: Array<string | null | undefined> = [],
  size?: number,
  quality?: number,
) => addresses.filter(Boolean).map((address) => getImage(address, size, quality));

/** The image service can't resize SVG files. */
export const isSvg = (address: string): boolean => address.endsWith('.svg');

export const ImageUtility = { getSquare, getImageSize, getImage, getImages };
