/**
 * The key of an offer without the number that a price adjustment may append: SPRING for SPRING_2.
 */
export const baseKeyOf = (key: string): string => key.replace(/_\d+$/, '');

/** Whether a cart has an offer. The cart may list the offer without the number. */
export const isListed = (offerKey: string, cartOffers: string[] = []): boolean =>
  cartOffers.includes(offerKey) || cartOffers.includes(baseKeyOf(offerKey));

/** The offer on the cart that a price adjustment belongs to. */
export const offerBehind = (itemText: string, cartOffers: string[]): string | undefined =>
  [itemText, baseKeyOf(itemText)].find((key) => key !== '' && cartOffers.includes(key));
