/** The key of an offer without the count that a price adjustment may add: SPRING for SPRING_2. */
export const baseKeyOf = (key: string): string => key.replace(/_\d+$/, '');

/** Whether a cart has an offer; it may list it without the final count. */
export const isListed = (offerKey: string, cartOffers: string[] = []): boolean =>
  cartOffers.includes(offerKey) || cartOffers.includes(baseKeyOf(offerKey));

/** The offer on a cart that a price adjustment comes from. */
export const offerBehind = (itemText: string, cartOffers: string[]): string | undefined =>
  [itemText, baseKeyOf(itemText)].find((key) => key !== '' && cartOffers.includes(key));
