/*
 * Keeps the app's texts, secrets and files in the maps of one `Storage`, so whatever one phone
 * writes is there for the next one built on the same object. Texts change at once and are answered
 * later through a callback, while secrets go through promises that can reject for a while.
 */
import { fileModules } from './files';

/** All that the app has stored. To restart a phone, start another one with the same storage. */
export interface Storage {
  texts: Map<string, string>;
  secrets: Map<string, string>;
  files: Map<string, string>;
  /** How long the phone's key store fails after the app has first used it, in milliseconds. */
  keyStoreOutage: number;
}

export const makeStorage = (
  texts: Record<string, string> = {},
  secrets: Record<string, string> = {},
): Storage => ({
  texts: new Map(Object.entries(texts)),
  secrets: new Map(Object.entries(secrets)),
  files: new Map(),
  keyStoreOutage: 0,
});

type Answer = (error: null, found?: unknown) => void;

const textStore = (texts: Map<string, string>) => ({
  // The pairs are read before the answer is scheduled, so a write made in between doesn't show in
  // them. A missing key gives null.
  multiGet: (keys: string[], answer: Answer) =>
    setImmediate(
      answer,
      null,
      keys.map((key) => [key, texts.get(key) ?? null]),
    ),
  multiSet(entries: [string, string][], answer: Answer) {
    for (const [key, text] of entries) texts.set(key, text);
    setImmediate(answer, null);
  },
  multiRemove(keys: string[], answer: Answer) {
    for (const key of keys) texts.delete(key);
    setImmediate(answer, null);
  },
  getAllKeys: (answer: Answer) => setImmediate(answer, null, [...texts.keys()]),
  clear(answer: Answer) {
    texts.clear();
    setImmediate(answer, null);
  },
});

function secretStore({ secrets, keyStoreOutage }: Storage) {
  let worksAt: number | undefined;
  // The first read or write fixes when the outage ends: first used at 2000 with an outage of 500,
  // calls throw until 2500.
  function askKeyStore() {
    worksAt ??= performance.now() + keyStoreOutage;
    if (performance.now() < worksAt) throw new Error('Keystore operation failed');
  }
  return {
    async getValueWithKeyAsync(key: string) {
      askKeyStore();
      return secrets.get(key) ?? null;
    },
    async setValueWithKeyAsync(secret: string, key: string) {
      askKeyStore();
      secrets.set(key, secret);
    },
    // Deleting doesn't ask the key store, so it works during an outage and doesn't start one.
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  };
}

export const storageModules = (storage: Storage) => ({
  ...fileModules(storage.files),
  RNCAsyncStorage: textStore(storage.texts),
  ExpoSecureStore: secretStore(storage),
});
