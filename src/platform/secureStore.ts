import * as Store from 'expo-secure-store';
import { sleepInFront } from './appState';

export type SecureStoreOptions = Store.SecureStoreOptions;

const onThisUnlockedDevice: SecureStoreOptions = {
  keychainAccessible: Store.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
};

const ATTEMPTS = 3;
/** In milliseconds. */
const PAUSE = 200;

/** Android's key store sometimes fails for a moment. A single failure could sign the customer out. */
async function persistently<Answer>(call: () => Promise<Answer>, left = ATTEMPTS): Promise<Answer> {
  try {
    return await call();
  } catch (error) {
    if (left === 1) throw error;
    await sleepInFront(PAUSE);
    return persistently(call, left - 1);
  }
}

/** Stores encrypted texts, which can be read only on this device and while it is unlocked. */
export const SecureStore = {
  getItem: (key: string, options?: SecureStoreOptions): Promise<string | null> =>
    persistently(() => Store.getItemAsync(key, { ...onThisUnlockedDevice, ...options })),
  setItem: (key: string, value: string, options?: SecureStoreOptions): Promise<void> =>
    persistently(() => Store.setItemAsync(key, value, { ...onThisUnlockedDevice, ...options })),
  deleteItem: (key: string, options?: SecureStoreOptions): Promise<void> =>
    Store.deleteItemAsync(key, { ...onThisUnlockedDevice, ...options }),
};
