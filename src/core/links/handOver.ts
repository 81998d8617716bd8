import { InAppBrowser } from '@/platform/browser';
import { Linking } from '@/platform/linking';
import { deepLinkPrefixes } from '../config/environment';

/** The theme's light grey and text colour. */
const BROWSER_COLORS = { toolbarColor: '#f2f2f2', controlsColor: '#1d1d1d' };

/** Shows a web page over the app. Resolves when the shopper has closed it. */
export const showOverApp = (url: string): Promise<void> => InAppBrowser.open(url, BROWSER_COLORS);

const isPageOfSite = (url: string) =>
  deepLinkPrefixes.some((prefix) => url.toLowerCase().startsWith(prefix));

/**
 * Opens an address outside the app. The phone chooses the app for it, except for pages of our own
 * site: it would give some of them straight back to us.
 */
export async function handOver(url: string): Promise<void> {
  if (isPageOfSite(url) && (await InAppBrowser.isAvailable())) await showOverApp(url);
  else await Linking.open(url);
}
