import { Image } from 'react-native';
import { reachable } from '@/core/config/environment';

/** Of the pictures met so far: one that comes back takes its room at once. */
const ratios = new Map<string, number>();

/** A missing side counts as 1, and so does what comes of 0 by 0. */
const ratioOf = (width = 1, height = 1) => width / height || 1;

/** The width-to-height ratio of a picture that has been measured. */
export const knownRatio = (address: string): number | undefined => ratios.get(address);

/** Measures a picture, if it can be had. */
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
