import { LocalStore } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { SecureStore, type SecureStoreOptions } from '@/platform/secureStore';

let lastChange: Promise<unknown> = Promise.resolve();

async function attempt<T>(name: string, call: () => Promise<T>): Promise<T | null> {
  try {
    await lastChange;
    return await call();
  } catch (fault) {
    logNonFatal(fault, `keychain.${name}`);
    return null;
  }
}

async function change(name: string, call: () => Promise<void>): Promise<void> {
  lastChange = attempt(name, call);
  await lastChange;
}

/**
 * The phone's secure storage. Never throws: errors are logged, and a failed read returns null.
 * Changes run one after the other, so that the last one wins.
 */
export const Keychain = {
  setItem: (key: string, value: string, options?: SecureStoreOptions) =>
    change('setItem', () => SecureStore.setItem(key, value, options)),
  getItem: (key: string, options?: SecureStoreOptions) =>
    attempt('getItem', () => SecureStore.getItem(key, options)),
  deleteItem: (key: string, options?: SecureStoreOptions) =>
    change('deleteItem', () => SecureStore.deleteItem(key, options)),
  /** Deletes all entries of the app. */
  clear: async (): Promise<void> => {
    for (const key of Object.values(LocalStore)) await Keychain.deleteItem(key);
  },
};
