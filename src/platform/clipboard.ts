/*
 * Copies text with Expo, whose result callers don't get.
 */
import * as System from 'expo-clipboard';

export const Clipboard = {
  setText: async (text: string): Promise<void> => {
    await System.setStringAsync(text);
  },
};
