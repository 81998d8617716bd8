import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { fileNameOf } from './fileName';
import { guarded } from './optionalModule';

const FLAG_GRANT_READ_URI_PERMISSION = 1;

/** The phone's public downloads. Since Android 11, apps may add files here. */
const DOWNLOADS = 'file:///sdcard/Download';

const kept = (folder: string, name: string) =>
  new File(Paths.document, fileNameOf(folder), fileNameOf(name));

/** The app's files. Each is identified by the URI that these functions return. */
export const Files = {
  /** The URI of a saved file, or null. */
  async find(folder: string, name: string): Promise<string | null> {
    const file = kept(folder, name);
    return file.exists ? file.uri : null;
  },
  /** Saves a file, given as Base64 text. Replaces an earlier file of the same name. */
  async save(folder: string, name: string, base64: string): Promise<string> {
    const draft = new File(Paths.cache, fileNameOf(name));
    draft.write(base64, { encoding: 'base64' });
    const file = kept(folder, name);
    file.parentDirectory.create({ idempotent: true });
    // Write to the cache first, so that the app can't save half a file if it closes meanwhile.
    await draft.move(file, { overwrite: true });
    return file.uri;
  },
  /**
   * Copies a saved file to the phone's downloads. Replaces an earlier copy of the same name. Older
   * phones refuse this, but there the viewer can save the file. Don't `open` the copy, because
   * expo-file-system only lets other apps read files in our own folders.
   */
  async copyToDownloads(uri: string): Promise<void> {
    if (Platform.OS !== 'android') return;
    const copy = () => new File(uri).copy(new Directory(DOWNLOADS), { overwrite: true });
    await guarded('The downloads folder', copy);
  },
  /** Deletes the saved files and folders whose names begin with `start`. */
  async deleteKept(start: string): Promise<void> {
    for (const entry of Paths.document.list()) {
      if (entry.name.startsWith(start)) entry.delete();
    }
  },
  /** Downloads a temporary file. Rejects if the server refuses it. */
  async download(url: string, name: string, headers?: Record<string, string>): Promise<string> {
    const target = new File(Paths.cache, fileNameOf(name));
    return (await File.downloadFileAsync(url, target, { headers, idempotent: true })).uri;
  },
  /** Deletes a temporary file. */
  async discard(uri: string): Promise<void> {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
  /** Opens a file in the phone's own viewer. */
  async open(uri: string, type: string): Promise<void> {
    if (Platform.OS !== 'android') return shareAsync(uri, { mimeType: type });
    await startActivityAsync('android.intent.action.VIEW', {
      data: new File(uri).contentUri,
      type,
      flags: FLAG_GRANT_READ_URI_PERMISSION,
    });
  },
};
