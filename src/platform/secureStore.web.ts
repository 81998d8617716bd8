export type { SecureStoreOptions } from './secureStore';

const PREFIX = 'secure:';

/** A browser has no secure store: entries live in the tab's storage and end with the tab. */
export const SecureStore: typeof import('./secureStore').SecureStore = {
  getItem: async (key) => sessionStorage.getItem(PREFIX + key),
  setItem: async (key, value) => sessionStorage.setItem(PREFIX + key, value),
  deleteItem: async (key) => sessionStorage.removeItem(PREFIX + key),
};
