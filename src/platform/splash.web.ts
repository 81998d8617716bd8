/** A page has no splash screen: its background stays until the app draws. */
export const Splash: typeof import('./splash').Splash = { keep: () => {}, hide: () => {} };
