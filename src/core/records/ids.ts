// Lists that hold each id once at the most, such as those of what is loading.

export const withOne = (ids: string[] = [], id: string): string[] =>
  ids.includes(id) ? ids : [...ids, id];

export const without = (ids: string[] = [], id: string): string[] =>
  ids.filter((one) => one !== id);
