type Table<T> = { readonly [key: string]: T } | null | undefined;

/**
 * What a table holds under a key from outside: from a link, an answer, a code. `table[key]` would
 * also find what every object has, such as "constructor".
 */
export const own = <T>(table: Table<T>, key: string | null | undefined): T | undefined =>
  table && typeof key === 'string' && Object.hasOwn(table, key) ? table[key] : undefined;
