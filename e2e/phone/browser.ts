import type { Activities } from './activities';
import type { Bridge } from './bridge';

/** The phone's own browser, which covers the app while it is open. */
export function makeBrowser({ emit }: Bridge, activities: Activities) {
  const browser = {
    page: '',
    /**
     * Whether the app has named the browser to use. If not, Android may open the page in an app
     * that claims such links, even in ours.
     */
    isNamed: false,
    /** Follows a link in the page that leads back to the app. */
    returnTo(url: string) {
      emit('url', { url });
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
