/**
 * A pseudorandom number from 0 to 1. The same text always gives the same number, so the catalogue
 * is the same at every start.
 */
export function chance(text: string): number {
  let hash = 0x811c9dc5;
  for (const letter of text) hash = Math.imul(hash ^ letter.charCodeAt(0), 0x01000193) >>> 0;
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d) >>> 0;
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39) >>> 0;
  return ((hash ^ (hash >>> 15)) >>> 0) / 2 ** 32;
}

export const between = (text: string, least: number, most: number) =>
  least + Math.floor(chance(text) * (most - least + 1));

/** The item at `place`. Places after the end of the list start again at its beginning. */
export function deal<T>(list: readonly [T, ...T[]] | readonly T[], place: number): T {
  const dealt = list[place % list.length];
  if (dealt === undefined) throw new Error('The list is empty');
  return dealt;
}
