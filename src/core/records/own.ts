type Table<T> = { readonly [key: string]: T } | null | undefined;

/**
 * Reads `table[key]` when the key comes from outside, such as from a link or a response. Plain
 * indexing would also find inherited properties, such as "constructor".
 */
export const own = <T>(table: Table<T>, key: string | null | undefined): T | undefined =>
  table && typeof key === 'string' && Object.hasOwn(table, key) ? table[key] : undefined;
