import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { fileNameOf } from './fileName';

const FLAG_GRANT_READ_URI_PERMISSION = 1;

const kept = (name: string) => new File(Paths.document, fileNameOf(name));

/** Files of the app. Each is known by the address that these calls give. */
export const Files = {
  /** The address of a file kept earlier, or null. */
  async find(name: string): Promise<string | null> {
    const file = kept(name);
    return file.exists ? file.uri : null;
  },
  /** Keeps a file, given as Base64 text, in place of an earlier one of that name. */
  async save(name: string, base64: string): Promise<string> {
    const draft = new File(Paths.cache, fileNameOf(name));
    draft.write(base64, { encoding: 'base64' });
    // Only a whole file is kept, even when the app ends while it writes.
    await draft.move(kept(name), { overwrite: true });
    return kept(name).uri;
  },
  /** Fetches a file for now. Rejects when the server refuses it. */
  async download(url: string, name: string, headers?: Record<string, string>): Promise<string> {
    const target = new File(Paths.cache, fileNameOf(name));
    return (await File.downloadFileAsync(url, target, { headers, idempotent: true })).uri;
  },
  /** Removes what was fetched for now. */
  async discard(uri: string): Promise<void> {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
  /** Shows a file in the phone's own viewer. */
  async open(uri: string, type: string): Promise<void> {
    if (Platform.OS !== 'android') return shareAsync(uri, { mimeType: type });
    await startActivityAsync('android.intent.action.VIEW', {
      data: new File(uri).contentUri,
      type,
      flags: FLAG_GRANT_READ_URI_PERMISSION,
    });
  },
};
