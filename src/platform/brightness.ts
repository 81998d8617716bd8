import * as System from 'expo-brightness';
import { isAndroid } from './os';

const FULL = 1;

/** The shopper's own level, which the app has to restore on iOS. */
let ownLevel: number | undefined;

/** The brightness of the screen while the app is in the foreground. */
export const Brightness = {
  /**
   * On Android, the current level isn't read: it can be missing from the phone's settings, and the
   * error would leave the screen dim.
   */
  async raise(): Promise<void> {
    if (!isAndroid()) ownLevel = await System.getBrightnessAsync();
    await System.setBrightnessAsync(FULL);
  },
  /** Restores the shopper's own level. On Android, the screen follows the phone's setting again. */
  async restore(): Promise<void> {
    if (isAndroid()) await System.restoreSystemBrightnessAsync();
    else if (ownLevel !== undefined) await System.setBrightnessAsync(ownLevel);
  },
};
