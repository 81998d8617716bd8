import { EventBus } from './eventBus';

const OWN_SCHEME = 'quorvel://';
const OTHER_APPS = /^(https?|mailto|tel|sms):/i;

/** Web pages for the addresses that phones open in their map and store apps. */
const WEB_PAGES: [RegExp, string][] = [
  [/^geo:[^?]*\?q=/, 'https://www.openstreetmap.org/search?query='],
  [/^market:\/\//, 'https://play.google.com/store/apps/'],
];

const pageOf = (url: string) =>
  WEB_PAGES.reduce((page, [scheme, address]) => page.replace(scheme, address), url);

/** `takeLink` finds nothing, because the navigators read the page's address themselves. */
export const Linking: typeof import('./linking').Linking = {
  canOpen: async (url) => url.startsWith(OWN_SCHEME) || OTHER_APPS.test(pageOf(url)),
  async open(url) {
    if (url.startsWith(OWN_SCHEME)) {
      EventBus.emit('path:opened', url.slice(OWN_SCHEME.length));
    } else {
      window.open(pageOf(url), '_blank', 'noopener');
    }
  },
  takeLink: () => null,
  onLink: () => () => {},
  onOwnPath: (listener) => EventBus.on('path:opened', listener),
};
