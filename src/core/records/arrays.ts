import { convertToSentence } from '@/core/text/lists';

/** The list without the first occurrence of an element. */
function removeElement<T>(element: T, list: T[] = []): T[] {
  if (!Array.isArray(list) || !list.includes(element)) return list;
  const first = list.indexOf(element);
  return list.filter((_, index) => index !== first);
}

export const ArrayUtility = { removeElement, convertToSentence };

/** For `filter`: drops null, undefined, empty strings, zero and false. */
export const filterEmptyFromArray = <T>(value: T | null | undefined | false | 0 | ''): value is T =>
  Boolean(value);

/**
 * Returns the entries of a list that follow its first page. With them, the list keeps its length when
 * the page is loaded again. Empty if the page has changed completely.
 */
export function entriesAfter(page: string[], list: string[]): string[] {
  const end = list.indexOf(page.at(-1) ?? '');
  return end < 0 ? [] : list.slice(end + 1);
}
