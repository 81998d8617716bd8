export type { InAppBrowserSettings } from './browser';

/** In milliseconds. */
const CLOSED_CHECK = 300;

/** Opens the page in a new tab. */
export const InAppBrowser: typeof import('./browser').InAppBrowser = {
  isAvailable: async () => true,
  open(url) {
    const tab = window.open(url, '_blank');
    // The browser returns null when it blocks the new tab.
    if (!tab) return Promise.reject(new Error('The browser did not open the page'));
    // The opened page can't reach this window through its opener.
    tab.opener = null;
    return new Promise((resolve) => {
      // No event tells that another tab was closed, so its state is polled.
      const timer = setInterval(() => {
        if (!tab.closed) return;
        clearInterval(timer);
        resolve();
      }, CLOSED_CHECK);
    });
  },
};
