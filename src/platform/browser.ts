import * as WebBrowser from 'expo-web-browser';
import { AppState, Platform } from 'react-native';

export type InAppBrowserSettings = { toolbarColor?: string; controlsColor?: string };

/** Android tells that the browser has opened, never that it was closed: then our app comes back. */
function returnToApp() {
  let stop = () => {};
  const returned = new Promise<void>((resolve) => {
    let hasLeft = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && hasLeft) {
        stop();
        resolve();
      }
      hasLeft ||= state === 'background';
    });
    stop = () => subscription.remove();
  });
  return { returned, stop };
}

/** A web page over the app, with the way back to it. */
export const InAppBrowser = {
  async isAvailable(): Promise<boolean> {
    if (Platform.OS !== 'android') return true;
    const { browserPackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  /** Ends when the shopper has closed the page. */
  async open(url: string, { toolbarColor, controlsColor }: InAppBrowserSettings): Promise<void> {
    const { returned, stop } = returnToApp();
    try {
      const { type } = await WebBrowser.openBrowserAsync(url, {
        toolbarColor,
        secondaryToolbarColor: controlsColor,
        controlsColor,
        showTitle: true,
        enableBarCollapsing: Platform.OS === 'android',
        enableDefaultShareMenuItem: true,
        dismissButtonStyle: 'cancel',
        presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
      });
      if (type === WebBrowser.WebBrowserResultType.OPENED) await returned;
    } finally {
      stop();
    }
  },
};
