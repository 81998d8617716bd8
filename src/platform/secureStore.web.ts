export type { SecureStoreOptions } from './secureStore';

const PREFIX = 'secure:';

/** Browsers have no secure storage, so the texts are stored until the tab is closed. */
export const SecureStore: typeof import('./secureStore').SecureStore = {
  getItem: async (key) => sessionStorage.getItem(PREFIX + key),
  setItem: async (key, value) => sessionStorage.setItem(PREFIX + key, value),
  deleteItem: async (key) => sessionStorage.removeItem(PREFIX + key),
};
