const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** "men's boots" becomes "Men's Boots". Other letters don't change, as in "PLAYSTATION". */
export const capitalizeWords = (text: string): string =>
  text.replace(/(^|[^\p{L}\p{N}'’])\p{L}/gu, (start) => start.toUpperCase());

export const capitalizeFirstLetter = (text = ''): string =>
  text.charAt(0).toUpperCase() + text.slice(1);

/** "GROUND shipping" becomes "Ground Shipping". */
export const capitalizeFirstLetterOfEachWord = (text: string): string =>
  text.split(' ').map(capitalized).join(' ');

export const lowercaseFirstLetterOfEachWord = (text?: string): string | undefined =>
  text?.replace(/\b\w/g, (first) => first.toLowerCase());
