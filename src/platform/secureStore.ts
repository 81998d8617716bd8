import * as Store from 'expo-secure-store';

export type SecureStoreOptions = Store.SecureStoreOptions;

const onThisUnlockedDevice: SecureStoreOptions = {
  keychainAccessible: Store.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
};

/** Stores encrypted texts, which can be read only on this device and while it is unlocked. */
export const SecureStore = {
  getItem: (key: string, options?: SecureStoreOptions): Promise<string | null> =>
    Store.getItemAsync(key, { ...onThisUnlockedDevice, ...options }),
  setItem: (key: string, value: string, options?: SecureStoreOptions): Promise<void> =>
    Store.setItemAsync(key, value, { ...onThisUnlockedDevice, ...options }),
  deleteItem: (key: string, options?: SecureStoreOptions): Promise<void> =>
    Store.deleteItemAsync(key, { ...onThisUnlockedDevice, ...options }),
};
