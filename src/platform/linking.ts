import { Linking as System } from 'react-native';

/** Addresses handed to the phone, which chooses the app for them, and those that it hands to us. */
export const Linking = {
  canOpen: (url: string): Promise<boolean> => System.canOpenURL(url),
  open: async (url: string): Promise<void> => {
    await System.openURL(url);
  },
  /** The link that launched the app. */
  initialUrl: (): Promise<string | null> => System.getInitialURL(),
  /** The app's own links that the navigators don't hear of by themselves: on a phone, none. */
  onOwnPath:
    (_listener: (path: string) => void): (() => void) =>
    () => {},
};
