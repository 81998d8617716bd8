import * as WebBrowser from 'expo-web-browser';
import { AppState, Platform } from 'react-native';

export type InAppBrowserSettings = { toolbarColor?: string; controlsColor?: string };

/** Android doesn't report when the browser closes, so wait until our app is active again. */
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

/** Unless a browser is named, Android opens the links of our web site in this app again. */
async function findBrowser(): Promise<string | undefined> {
  const { defaultBrowserPackage, preferredBrowserPackage, browserPackages } =
    await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  return defaultBrowserPackage ?? preferredBrowserPackage ?? browserPackages[0];
}

/** Shows a web page on top of the app. */
export const InAppBrowser = {
  isAvailable: async (): Promise<boolean> =>
    Platform.OS !== 'android' || (await findBrowser()) !== undefined,
  /** Resolves when the shopper has closed the page. */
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
