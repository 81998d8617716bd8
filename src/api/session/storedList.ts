import { type Build, list } from '@/core/records/record';
import { logNonFatal } from '@/core/reports/crashLogger';
import { AppState } from '@/platform/appState';
import { Keychain } from './Keychain';

/**
 * A list that survives restarts. It is held in memory, and written to secure storage with each
 * change.
 */
export function storedList<Entry>(key: string, model: Build<Entry>) {
  let entries: readonly Entry[] = [];
  /** Removed, but stored until the shopper sees the app. */
  let unseen: readonly Entry[] = [];

  /** Replaces the list. Resolves when it has been stored. */
  function keep(next: readonly Entry[]): Promise<void> {
    entries = next;
    return Keychain.setItem(key, JSON.stringify([...unseen, ...next]));
  }

  return {
    all: () => entries,
    keep,

    /**
     * Removes entries whose outcome the app now tells the shopper. If another app covers it, the phone may
     * end this one before the shopper returns. Until then, the entries stay in storage for the next start.
     */
    async endWhenSeen(hasEnded: (entry: Entry) => boolean): Promise<void> {
      const ended = entries.filter(hasEnded);
      if (ended.length === 0) return;
      if (AppState.isCovered()) {
        unseen = [...unseen, ...ended];
        AppState.whenInFront(() => {
          unseen = unseen.filter((entry) => !ended.includes(entry));
          keep(entries);
        });
      }
      await keep(entries.filter((entry) => !ended.includes(entry)));
    },

    /** Loads the stored list. */
    async restore(): Promise<void> {
      const stored = await Keychain.getItem(key);
      unseen = [];
      try {
        entries = list(model).read(JSON.parse(stored ?? '[]'));
      } catch {
        // Don't log the parser's error: it quotes the stored text.
        logNonFatal(`${key} is unreadable`, 'storedList');
      }
    },
  };
}
