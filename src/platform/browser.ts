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

/** Android would give a page that this app claims to the app, unless a browser is named. */
async function findBrowser(): Promise<string | undefined> {
  const { defaultBrowserPackage, preferredBrowserPackage, browserPackages } =
    await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  return defaultBrowserPackage ?? preferredBrowserPackage ?? browserPackages[0];
}

/** A web page over the app, with the way back to it. */
export const InAppBrowser = {
  isAvailable: async (): Promise<boolean> =>
    Platform.OS !== 'android' || (await findBrowser()) !== undefined,
  /** Ends when the shopper has closed the page. */
  async open(url: string, { toolbarColor, controlsColor }: InAppBrowserSettings): Promise<void> {
    const { returned, stop } = returnToApp();
    try {
      const { type } = await WebBrowser.openBrowserAsync(url, {
        ...(Platform.OS === 'android' && { browserPackage: await findBrowser() }),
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
