/** Joins texts as in a sentence: "a", "a and b", "a, b, and c". */
export function convertToSentence(items: string[], conjunction: string): string {
  if (items.length < 3) return items.join(` ${conjunction} `);
  return `${items.slice(0, -1).join(', ')}, ${conjunction} ${items.at(-1)}`;
}

/** Joins texts in a shorter form: "a", "a & b", "a, b & c". */
export function commaJoin(items: string[] = []): string {
  if (items.length < 2) return items.join('');
  return `${items.slice(0, -1).join(', ')} & ${items.at(-1)}`;
}
