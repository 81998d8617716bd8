const OWN_SCHEME = 'quorvel://';
const MAP_SCHEME = /^geo:[^?]*\?q=/;
const OTHER_APPS = /^(https?|mailto|tel|sms):/i;

/** In a browser the navigators read the page's own address, at the start and when it changes. */
export const Linking: typeof import('./linking').Linking = {
  canOpen: async (url) =>
    url.startsWith(OWN_SCHEME) || MAP_SCHEME.test(url) || OTHER_APPS.test(url),
  async open(url) {
    if (url.startsWith(OWN_SCHEME)) {
      window.history.pushState(null, '', `/${url.slice(OWN_SCHEME.length)}`);
      window.dispatchEvent(new PopStateEvent('popstate'));
    } else {
      const page = url.replace(MAP_SCHEME, 'https://www.openstreetmap.org/search?query=');
      window.open(page, '_blank', 'noopener');
    }
  },
  initialUrl: async () => null,
  onUrl: () => () => {},
};
