const CHANGES_THE_PATH = ['', '.', '..'];

/**
 * Encodes an id as one segment of a URL path. Ids can come from links or be typed by shoppers, so
 * they must not be able to change the rest of the path.
 */
export function segment(id: string | number): string {
  const text = String(id ?? '');
  if (CHANGES_THE_PATH.includes(text)) throw new Error(`"${text}" can't be part of an address`);
  return encodeURIComponent(text);
}
