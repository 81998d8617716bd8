import { type Build, list } from '@/core/records/record';
import { logNonFatal } from '@/core/reports/crashLogger';
import { Keychain } from './Keychain';

/** A list that outlives the app: held in memory, and written to the secure store with each change. */
export function keptList<Entry>(key: string, model: Build<Entry>) {
  let entries: readonly Entry[] = [];
  return {
    all: () => entries,

    /** Replaces the list. Ends when the phone has stored it. */
    keep(next: readonly Entry[]): Promise<void> {
      entries = next;
      return Keychain.setItem(key, JSON.stringify(next));
    },

    /** Reads what the last run has stored. */
    async restore(): Promise<void> {
      const stored = await Keychain.getItem(key);
      try {
        entries = list(model).read(JSON.parse(stored ?? '[]'));
      } catch {
        // The parser's own message quotes the text.
        logNonFatal(`${key} is unreadable`, 'keptList');
      }
    },
  };
}
