import { isIOS } from '@/platform/os';

const WEB = ['http', 'https'];
export const APP_SCHEME = 'quorvel';
const STORE = isIOS() ? 'itms-apps' : 'market';

const schemeOf = (url: string): string =>
  /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';

export const isWebLink = (url: string): boolean => WEB.includes(schemeOf(url));

/** A link that may lead into this app: a web address or one of the app's own scheme. */
export const isOwnLink = (url: string): boolean => isWebLink(url) || schemeOf(url) === APP_SCHEME;

/** What may be handed to other apps. Links also come from content and messages: nothing else may. */
export const isOpenable = (url: string): boolean =>
  isOwnLink(url) || ['mailto', 'tel', STORE].includes(schemeOf(url));
