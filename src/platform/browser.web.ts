export type { InAppBrowserSettings } from './browser';

const CLOSED_CHECK = 300;

/** A browser shows the page in a tab of its own. */
export const InAppBrowser: typeof import('./browser').InAppBrowser = {
  isAvailable: async () => true,
  open(url) {
    const tab = window.open(url, '_blank');
    if (!tab) return Promise.reject(new Error('The browser did not open the page'));
    tab.opener = null;
    return new Promise((resolve) => {
      const timer = setInterval(() => {
        if (!tab.closed) return;
        clearInterval(timer);
        resolve();
      }, CLOSED_CHECK);
    });
  },
};
