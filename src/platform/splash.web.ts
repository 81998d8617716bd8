/** Web pages have no splash screen: their background shows until the app renders. */
export const Splash: typeof import('./splash').Splash = { keep: () => {}, hide: () => {} };
