import * as System from 'expo-brightness';
import { isAndroid } from './os';

const FULL = 1;

/** The shopper's own level, which only iOS has to be told again. */
let ownLevel: number | undefined;

/** The light of the screen while the app is in front. */
export const Brightness = {
  /**
   * Android's own level isn't read: it can be missing from the phone's settings, and the screen would
   * stay dim.
   */
  async raise(): Promise<void> {
    if (!isAndroid()) ownLevel = await System.getBrightnessAsync();
    await System.setBrightnessAsync(FULL);
  },
  /** Back to the shopper's own level. On Android the screen follows the phone's setting again. */
  async giveBack(): Promise<void> {
    if (isAndroid()) await System.restoreSystemBrightnessAsync();
    else if (ownLevel !== undefined) await System.setBrightnessAsync(ownLevel);
  },
};
