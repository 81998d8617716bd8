/** Splits a text into words and makes them singular: "Men's Shoes" gives "men" and "shoe". */
export const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replace(/['’]s\b/g, 's')
    .split(/[^\p{L}\p{N}]+/u)
    .map((word) => word.replace(/(?<=\w(?:s|x|ch|sh))es$|(?<=\w[^su])s$/, ''))
    .filter(Boolean);
