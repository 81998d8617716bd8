import { type Build, list } from '@/core/records/record';
import { logNonFatal } from '@/core/reports/crashLogger';
import { Keychain } from './Keychain';

/**
 * A list that survives restarts. It is held in memory, and written to secure storage with each
 * change.
 */
export function storedList<Entry>(key: string, model: Build<Entry>) {
  let entries: readonly Entry[] = [];
  return {
    all: () => entries,

    /** Replaces the list. Resolves when it has been stored. */
    keep(next: readonly Entry[]): Promise<void> {
      entries = next;
      return Keychain.setItem(key, JSON.stringify(next));
    },

    /** Loads the stored list. */
    async restore(): Promise<void> {
      const stored = await Keychain.getItem(key);
      try {
        entries = list(model).read(JSON.parse(stored ?? '[]'));
      } catch {
        // Don't log the parser's error: it quotes the stored text.
        logNonFatal(`${key} is unreadable`, 'storedList');
      }
    },
  };
}
