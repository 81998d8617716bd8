const CHANGES_THE_PATH = ['', '.', '..'];

/**
 * An id as one segment of an address, so that it can never name another address. Ids also come
 * from links and from typing.
 */
export function segment(id: string | number): string {
  const text = String(id ?? '');
  if (CHANGES_THE_PATH.includes(text)) throw new Error(`"${text}" can't be part of an address`);
  return encodeURIComponent(text);
}
