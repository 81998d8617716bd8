import { logNonFatal } from '@/core/reports/crashLogger';
import { SecureStore, type SecureStoreOptions } from '@/platform/secureStore';

/** The secure store for callers who can go on without it: a failure is logged and counts as empty. */
export const Keychain = {
  async setItem(key: string, value: string, options?: SecureStoreOptions): Promise<void> {
    try {
      await SecureStore.setItem(key, value, options);
    } catch (fault) {
      logNonFatal(fault, 'keychain.setItem');
    }
  },
  async getItem(key: string, options?: SecureStoreOptions): Promise<string | null> {
    try {
      return await SecureStore.getItem(key, options);
    } catch (fault) {
      logNonFatal(fault, 'keychain.getItem');
      return null;
    }
  },
  async deleteItem(key: string, options?: SecureStoreOptions): Promise<void> {
    try {
      await SecureStore.deleteItem(key, options);
    } catch (fault) {
      logNonFatal(fault, 'keychain.deleteItem');
    }
  },
};
