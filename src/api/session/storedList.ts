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
  /** Only stored, so that the next start finds them if the phone ends the app. */
  let forNextStart: readonly Entry[] = [];

  /** Replaces the list. Resolves when it has been stored. */
  function keep(next: readonly Entry[]): Promise<void> {
    entries = next;
    return Keychain.setItem(key, JSON.stringify([...forNextStart, ...next]));
  }

  /** Call `keep` afterwards. Returns a function that removes the entries again. */
  function addForNextStart(added: readonly Entry[]): () => Promise<void> {
    forNextStart = [...forNextStart, ...added];
    return () => {
      forNextStart = forNextStart.filter((entry) => !added.includes(entry));
      return keep(entries);
    };
  }

  /**
   * Call this with entries about an outcome that the app now tells the shopper. If another app covers it,
   * the phone may end this one before the shopper sees the outcome. Then the next start finds the entries.
   */
  async function noteUnseen(added: readonly Entry[]): Promise<void> {
    if (!AppState.isCovered()) return;
    AppState.whenInFront(addForNextStart(added));
    await keep(entries);
  }

  return {
    all: () => entries,
    keep,
    noteUnseen,

    /** Stores an entry only for the next start. Resolves to a function that removes it. */
    async keepForNextStart(entry: Entry): Promise<() => Promise<void>> {
      const forget = addForNextStart([entry]);
      await keep(entries);
      return forget;
    },

    /**
     * Removes entries whose outcome the app now tells the shopper. If another app covers it, they stay in
     * storage until the shopper returns.
     */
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
      forNextStart = [];
      try {
        entries = list(model).read(JSON.parse(stored ?? '[]'));
      } catch {
        // Don't log the parser's error: it quotes the stored text.
        logNonFatal(`${key} is unreadable`, 'storedList');
      }
    },
  };
}
