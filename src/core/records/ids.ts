// Helpers for lists of unique ids, such as the ids of products that are loading.

export const withOne = (ids: string[] = [], id: string): string[] =>
  ids.includes(id) ? ids : [...ids, id];

export const without = (ids: string[] = [], id: string): string[] =>
  ids.filter((one) => one !== id);
