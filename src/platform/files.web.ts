import { fileNameOf } from './fileName';

/** A browser tab keeps its files until it is closed. */
const kept = new Map<string, string>();

export const Files: typeof import('./files').Files = {
  find: async (name) => kept.get(fileNameOf(name)) ?? null,
  async save(name, base64) {
    const type = name.endsWith('.pdf') ? 'application/pdf' : 'application/octet-stream';
    const bytes = Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
    const uri = URL.createObjectURL(new Blob([bytes], { type }));
    kept.set(fileNameOf(name), uri);
    return uri;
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
