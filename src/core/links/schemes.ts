import { isIOS } from '@/platform/os';

const WEB = ['http', 'https'];
export const APP_SCHEME = 'quorvel';
const STORE = isIOS() ? 'itms-apps' : 'market';

const schemeOf = (url: string): string =>
  /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';

export const isWebLink = (url: string): boolean => WEB.includes(schemeOf(url));

/** For pages on which the shopper enters personal data. */
export const isSecureLink = (url: string): boolean => schemeOf(url) === 'https';

/** Where a payment brings the shopper back to. The payment sheet hears of it by itself. */
export const PAYMENT_RETURN_URL = `${APP_SCHEME}://payment`;

/** A link that may lead into this app: a web address or one of the app's own scheme. */
export const isOwnLink = (url: string): boolean =>
  isWebLink(url) ||
  (schemeOf(url) === APP_SCHEME && !url.toLowerCase().startsWith(PAYMENT_RETURN_URL));

/** What may be handed to other apps. Links also come from content and messages: nothing else may. */
export const isOpenable = (url: string): boolean =>
  isOwnLink(url) || ['mailto', 'tel', STORE].includes(schemeOf(url));
