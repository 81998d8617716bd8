import { Image } from 'react-native';
import { reachable } from '@/core/config/environment';

/** The ratios of images measured so far. An image shown again gets its space at once. */
const ratios = new Map<string, number>();

/** A missing side counts as 1, and so does the ratio of an image of 0 by 0. */
const ratioOf = (width = 1, height = 1) => width / height || 1;

/** The width-to-height ratio of an image, if it has been measured. */
export const knownRatio = (address: string): number | undefined => ratios.get(address);

/** Measures an image. Resolves to undefined if the image can't be loaded. */
export const measureRatio = (address: string): Promise<number | undefined> =>
  new Promise((resolve) => {
    const measured = (width: number, height: number) => {
      ratios.set(address, ratioOf(width, height));
      resolve(ratios.get(address));
    };
    const known = ratios.get(address);
    if (known) resolve(known);
    else Image.getSize(reachable(address), measured, () => resolve(undefined));
  });
