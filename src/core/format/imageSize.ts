import type { ImageSourcePropType } from 'react-native';
import { IMAGE_SERVER_BASEURL } from '@/core/config/environment';
import { ImageAssets } from '@/core/constants/images';

const SMALLEST = 500;
const LARGEST = 2000;
const HAS_WIDTH = /[?&]w(id)?=/;

/** Asks the image service for a square of just this length; an address with a width stays. */
function getSquare(address: string, length: number, quality?: number): string {
  if (HAS_WIDTH.test(address)) return address;
  const [width, height] = address.includes(IMAGE_SERVER_BASEURL) ? ['wid', 'hei'] : ['w', 'h'];
  const join = address.includes('?') ? '&' : '?';
  const size = `${width}=${length}&${height}=${length}`;
  return `${address}${join}${size}${quality ? `&qlt=${quality}` : ''}`;
}

/** Asks for a square of about this size: few sizes are drawn, so that they can be kept. */
const getImageSize = (address = '', size = SMALLEST, quality = 100): string =>
  getSquare(address, Math.min(Math.max(Math.floor(size), SMALLEST), LARGEST), quality);

/** What an image element draws; the stand-by picture without an address. */
const getImage = (address?: string | null, size?: number, quality?: number): ImageSourcePropType =>
  address ? { uri: getImageSize(address, size, quality) } : ImageAssets.placeholder;

const getImages = (
  addresses: Array<string | null | undefined> = [],
  size?: number,
  quality?: number,
) => addresses.filter(Boolean).map((address) => getImage(address, size, quality));

export const ImageUtility = { getSquare, getImageSize, getImage, getImages };
