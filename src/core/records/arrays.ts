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
