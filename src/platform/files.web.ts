import { fileNameOf } from './fileName';
import { keepReport } from './services/browserReports';

const pathOf = (folder: string, name: string) => `${fileNameOf(folder)}/${fileNameOf(name)}`;

/** The URIs of the files by their paths. The browser keeps the files until the tab is closed. */
const kept = new Map<string, string>();

export const Files: typeof import('./files').Files = {
  find: async (folder, name) => kept.get(pathOf(folder, name)) ?? null,
  async save(folder, name, base64) {
    const type = name.endsWith('.pdf') ? 'application/pdf' : 'application/octet-stream';
    const bytes = Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
    const uri = URL.createObjectURL(new Blob([bytes], { type }));
    kept.set(pathOf(folder, name), uri);
    return uri;
  },
  /** Only recorded: the browser's own viewer can save the file. */
  async copyToDownloads(uri) {
    const path = [...kept.keys()].find((file) => kept.get(file) === uri);
    keepReport('files', 'copyToDownloads', path?.split('/').pop());
  },
  async deleteKept(start) {
    for (const [path, uri] of kept) {
      if (!path.startsWith(start)) continue;
      URL.revokeObjectURL(uri);
      kept.delete(path);
    }
  },
  async download(url, _name, headers) {
    const answer = await fetch(url, { headers });
    if (!answer.ok) throw new Error(`The download answered ${answer.status}`);
    return URL.createObjectURL(await answer.blob());
  },
  discard: async (uri) => URL.revokeObjectURL(uri),
  async open(uri) {
    window.open(uri, '_blank');
  },
};
