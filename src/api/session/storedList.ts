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
  /** Only stored, for the next start, because another app covers this one. See `noteUnseen`. */
  let unseen: readonly Entry[] = [];

  /** Replaces the list. Resolves when it has been stored. */
  function keep(next: readonly Entry[]): Promise<void> {
    entries = next;
    return Keychain.setItem(key, JSON.stringify([...unseen, ...next]));
  }

  /**
   * Stores entries about an outcome that the app now tells the shopper. If another app covers it, the
   * phone may end this one before the shopper sees the outcome. Then the next start finds the entries.
   */
  async function noteUnseen(added: readonly Entry[]): Promise<void> {
    if (!AppState.isCovered()) return;
    unseen = [...unseen, ...added];
    AppState.onReturn(() => {
      unseen = unseen.filter((entry) => !added.includes(entry));
      keep(entries);
    });
    await keep(entries);
  }

  return {
    all: () => entries,
    keep,
    noteUnseen,

    /** Removes entries as soon as the shopper can see their outcome. The app tells it now. */
    async endWhenSeen(hasEnded: (entry: Entry) => boolean): Promise<void> {
      const ended = entries.filter(hasEnded);
      if (ended.length === 0) return;
      entries = entries.filter((entry) => !ended.includes(entry));
      noteUnseen(ended);
      await keep(entries);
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
