/** The key of an offer without the count that a price adjustment may add: SPRING for SPRING_2. */
export const baseKeyOf = (key: string): string => key.replace(/_\d+$/, '');

/** Whether a price adjustment comes from an offer. */
export const isOfOffer = (itemText: string, offerKey: string): boolean =>
  itemText !== '' && (itemText === offerKey || baseKeyOf(itemText) === offerKey);
