import * as System from 'expo-brightness';
import { isAndroid } from './os';

/** The light of the screen while the app is in front, from 0 to 1. */
export const Brightness = {
  get: (): Promise<number> => System.getBrightnessAsync(),
  set: (level: number): Promise<void> => System.setBrightnessAsync(level),
  /**
   * Back to the shopper's own level. Android goes on following the phone's setting then, which a
   * level of the app's would hold up for as long as it runs.
   */
  giveBack: (level: number): Promise<void> =>
    isAndroid() ? System.restoreSystemBrightnessAsync() : System.setBrightnessAsync(level),
};
