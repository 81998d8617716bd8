import { clearInitialURL, getLinkingURL } from 'expo-linking';
import { Linking as System } from 'react-native';

/** Opens addresses in other apps, and receives the links that open this app. */
export const Linking = {
  canOpen: (url: string): Promise<boolean> => System.canOpenURL(url),
  open: async (url: string): Promise<void> => {
    await System.openURL(url);
  },
  /**
   * Returns the link that opened the app, but only once. React Native's `getInitialURL` misses
   * links that arrive while Android restores the app.
   */
  takeLink(): string | null {
    const url = getLinkingURL();
    clearInitialURL();
    return url;
  },
  /** Reports links that arrive while the app is running. `takeLink` doesn't return them again. */
  onLink(listener: (url: string) => void): () => void {
    const subscription = System.addEventListener('url', ({ url }) => {
      clearInitialURL();
      listener(url);
    });
    return () => subscription.remove();
  },
  /** Reports links of this app that the navigators don't receive themselves. Phones have none. */
  onOwnPath:
    (_listener: (path: string) => void): (() => void) =>
    () => {},
};
