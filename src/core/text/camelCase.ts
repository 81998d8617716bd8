/**
 * The words of a text in lower case. A word ends at anything but a letter or digit, around a run
 * of digits, and where a lower-case letter meets a capital; a run of capitals is one word.
 */
export function toSentence(value: unknown, separator = ' '): string {
  const words = String(value ?? '').match(/\d+|[A-Z]*[a-z]+|[A-Z]+/g) ?? [];
  return words.join(separator).toLowerCase();
}

export const toCamelCase = (value: unknown): string =>
  toSentence(value).replace(/ (.)/g, (_, first: string) => first.toUpperCase());

export const toPascalCase = (value: unknown): string =>
  toCamelCase(value).replace(/^[a-z]/, (first) => first.toUpperCase());
