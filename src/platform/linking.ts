import { Linking as System } from 'react-native';

/** Opens addresses in other apps, and receives the links that open this app. */
export const Linking = {
  canOpen: (url: string): Promise<boolean> => System.canOpenURL(url),
  open: async (url: string): Promise<void> => {
    await System.openURL(url);
  },
  /** The link that launched the app. */
  initialUrl: (): Promise<string | null> => System.getInitialURL(),
  /** Reports links of this app that the navigators don't receive themselves. Phones have none. */
  onOwnPath:
    (_listener: (path: string) => void): (() => void) =>
    () => {},
};
