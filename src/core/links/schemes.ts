import { isIOS } from '@/platform/os';

const WEB = ['http', 'https'];
export const APP_SCHEME = 'quorvel';
const STORE = isIOS() ? 'itms-apps' : 'market';

const schemeOf = (url: string): string =>
  /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';

export const isWebLink = (url: string): boolean => WEB.includes(schemeOf(url));

/** Required for pages where shoppers enter personal data. */
export const isSecureLink = (url: string): boolean => schemeOf(url) === 'https';

/** Payments return to the app with this link. The payment sheet handles it itself. */
export const PAYMENT_RETURN_URL = `${APP_SCHEME}://payment`;

/**
 * Whether a link may open a screen of this app: a web address, or one with the app's own scheme.
 */
export const isOwnLink = (url: string): boolean =>
  isWebLink(url) ||
  (schemeOf(url) === APP_SCHEME && !url.toLowerCase().startsWith(PAYMENT_RETURN_URL));

/**
 * Whether a link may be opened in another app. Links can also come from content and push messages,
 * so all other schemes are blocked. On Android 11 and newer, a scheme must also be listed in
 * `native/linkQueries.ts`: otherwise, its links don't open.
 */
export const isOpenable = (url: string): boolean =>
  isOwnLink(url) || ['mailto', 'tel', STORE].includes(schemeOf(url));
