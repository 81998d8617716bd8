/** The key of an offer without the count that a price adjustment may add: SPRING for SPRING_2. */
export const baseKeyOf = (key: string): string => key.replace(/_\d+$/, '');

/** The offer on a cart that a price adjustment comes from. */
export const offerBehind = (itemText: string, cartOffers: string[]): string | undefined =>
  [itemText, baseKeyOf(itemText)].find((key) => key !== '' && cartOffers.includes(key));
