import * as System from 'expo-brightness';

/** The light of the screen while the app is in front, from 0 to 1. */
export const Brightness = {
  get: (): Promise<number> => System.getBrightnessAsync(),
  set: (level: number): Promise<void> => System.setBrightnessAsync(level),
};
