import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { fileNameOf } from './fileName';
import { guarded } from './optionalModule';

const FLAG_GRANT_READ_URI_PERMISSION = 1;

/** The public folder of the phone's current user. From Android 11 on, apps may add files to it. */
const DOWNLOADS = 'file:///sdcard/Download';

const kept = (folder: string, name: string) =>
  new File(Paths.document, fileNameOf(folder), fileNameOf(name));

/** Files of the app. Each is known by the address that these calls give. */
export const Files = {
  /** The address of a file kept earlier, or null. */
  async find(folder: string, name: string): Promise<string | null> {
    const file = kept(folder, name);
    return file.exists ? file.uri : null;
  },
  /** Keeps a file, given as Base64 text, in place of an earlier one of that name. */
  async save(folder: string, name: string, base64: string): Promise<string> {
    const draft = new File(Paths.cache, fileNameOf(name));
    draft.write(base64, { encoding: 'base64' });
    const file = kept(folder, name);
    file.parentDirectory.create({ idempotent: true });
    // Only a whole file is kept, even when the app ends while it writes.
    await draft.move(file, { overwrite: true });
    return file.uri;
  },
  /**
   * Puts a copy of a kept file among the phone's downloads, in place of an earlier one of that name.
   * Older phones refuse it; there the viewer can save the file. The copy itself can't be opened, since
   * expo-file-system gives other apps only what lies in our own folders.
   */
  async copyToDownloads(uri: string): Promise<void> {
    if (Platform.OS !== 'android') return;
    const copy = () => new File(uri).copy(new Directory(DOWNLOADS), { overwrite: true });
    await guarded('The downloads folder', copy);
  },
  /** Deletes the kept files and folders whose names begin like this. */
  async deleteKept(start: string): Promise<void> {
    for (const entry of Paths.document.list()) {
      if (entry.name.startsWith(start)) entry.delete();
    }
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
