import type { Activities } from './activities';

/**
 * The phone's own browser, which covers the app while it is open. The shopper can switch between the
 * two with `setAppInFront`, and the page stays open.
 */
export function makeBrowser(activities: Activities, receiveLink: (url: string) => void) {
  const browser = {
    page: '',
    /**
     * Whether the app has named the browser to use. If not, Android may open the page in an app
     * that claims such links, even in ours.
     */
    isNamed: false,
    /** Follows a link in the page that leads back to the app. */
    returnTo(url: string) {
      receiveLink(url);
      activities.setAppInFront(true);
    },
  };
  const ExpoWebBrowser = {
    getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['a.browser'] }),
    openBrowserAsync: async (url: string, { browserPackage }: { browserPackage?: string }) => {
      browser.page = url;
      browser.isNamed = browserPackage !== undefined;
      activities.setAppInFront(false);
      return { type: 'opened' };
    },
  };
  return { browser, modules: { ExpoWebBrowser } };
}
