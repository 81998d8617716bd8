/**
 * Splits text into lower-case words: "storeID" becomes "store id". A run of capitals isn't split
 * from the letters after it: "HTTPStatus" becomes "httpstatus".
 */
export function toSentence(value: unknown, separator = ' '): string {
  const words = String(value ?? '').match(/\d+|[A-Z]*[a-z]+|[A-Z]+/g) ?? [];
  return words.join(separator).toLowerCase();
}

export const toCamelCase = (value: unknown): string =>
  toSentence(value).replace(/ (.)/g, (_, first: string) => first.toUpperCase());

export const toPascalCase = (value: unknown): string =>
  toCamelCase(value).replace(/^[a-z]/, (first) => first.toUpperCase());
