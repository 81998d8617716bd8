const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** "GROUND shipping" reads "Ground Shipping". */
export const capitalizeFirstLetterOfEachWord = (text: string): string =>
  text.split(' ').map(capitalized).join(' ');
