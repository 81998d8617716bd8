/**
 * Splits text into lower-case words: "storeID" becomes "store id". A run of capitals isn't split
 * from the letters after it: "HTTPStatus" becomes "httpstatus".
 */
function toSentence(value: unknown): string {
  const words = String(value ?? '').match(/\d+|[A-Z]*[a-z]+|[A-Z]+/g) ?? [];
  return words.join(' ').toLowerCase();
}

export const toCamelCase = (value: unknown): string =>
  toSentence(value).replace(/ (.)/g, (_, first: string) => first.toUpperCase());
