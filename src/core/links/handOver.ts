import { InAppBrowser } from '@/platform/browser';
import { Linking } from '@/platform/linking';
import { deepLinkPrefixes } from '../config/environment';

/** The theme's light gray and text color. */
const BROWSER_COLORS = { toolbarColor: '#f2f2f2', controlsColor: '#1d1d1d' };

/** Opens a web page in the in-app browser. Resolves when the shopper closes it. */
export const showOverApp = (url: string): Promise<void> => InAppBrowser.open(url, BROWSER_COLORS);

const isPageOfSite = (url: string) =>
  deepLinkPrefixes.some((prefix) => url.toLowerCase().startsWith(prefix));

/**
 * Opens an address outside the app. Pages of our own site open in the in-app browser instead,
 * because the phone would send some of them straight back to this app.
 */
export async function handOver(url: string): Promise<void> {
  if (isPageOfSite(url) && (await InAppBrowser.isAvailable())) await showOverApp(url);
  else await Linking.open(url);
}
