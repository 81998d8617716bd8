import { EventBus } from './eventBus';

const OWN_SCHEME = 'quorvel://';
const OTHER_APPS = /^(https?|mailto|tel|sms):/i;

/** What phones hand to their map and store apps has a page on the web. */
const WEB_PAGES: [RegExp, string][] = [
  [/^geo:[^?]*\?q=/, 'https://www.openstreetmap.org/search?query='],
  [/^market:\/\//, 'https://play.google.com/store/apps/'],
];

const pageOf = (url: string) =>
  WEB_PAGES.reduce((page, [scheme, address]) => page.replace(scheme, address), url);

/** In a browser the navigators read the address of the page that the app starts with. */
export const Linking: typeof import('./linking').Linking = {
  canOpen: async (url) => url.startsWith(OWN_SCHEME) || OTHER_APPS.test(pageOf(url)),
  async open(url) {
    if (url.startsWith(OWN_SCHEME)) {
      EventBus.emit('ownPath', url.slice(OWN_SCHEME.length));
    } else {
      window.open(pageOf(url), '_blank', 'noopener');
    }
  },
  initialUrl: async () => null,
  onOwnPath: (listener) => EventBus.on('ownPath', (path) => listener(String(path))),
};
