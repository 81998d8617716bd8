/*
 * Keeps file contents in the `files` map that the caller passes in, while the file and folder
 * objects hold only a URI. Two objects with the same URI therefore share one content, and the
 * caller can read or fill the map directly.
 */
import { ExpoObject } from './expoModules';

/** The phone's file system, with files by URI. Folders don't have to be created. */
export function fileModules(files: Map<string, string>) {
  class Entry extends ExpoObject {
    constructor(public uri: string) {
      super();
    }
    validatePath() {}
  }

  class FileSystemDirectory extends Entry {
    create() {}
  }

  class FileSystemFile extends Entry {
    get exists() {
      return files.has(this.uri);
    }
    get contentUri() {
      return this.uri.replace('file:', 'content:');
    }
    delete() {
      files.delete(this.uri);
    }
    write(content: string) {
      files.set(this.uri, content);
    }
    async copy(target: Entry) {
      const isFolder = target instanceof FileSystemDirectory;
      const uri = isFolder ? `${target.uri}/${this.uri.split('/').at(-1)}` : target.uri;
      files.set(uri, files.get(this.uri) ?? '');
      return uri;
    }
    async move(target: Entry) {
      const uri = await this.copy(target);
      files.delete(this.uri);
      this.uri = uri;
    }
  }

  return {
    FileSystem: {
      cacheDirectory: 'file:///cache',
      documentDirectory: 'file:///documents',
      FileSystemDirectory,
      FileSystemFile,
      async downloadFileAsync(url: string, target: Entry) {
        // Nothing is fetched: the URL itself becomes the content.
        files.set(target.uri, url);
        return target.uri;
      },
    },
  };
}
