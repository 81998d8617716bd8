/*
 * Builds a readable title from the key of an offer, with a general word for a missing or empty
 * key.
 */
import { baseKeyOf } from '@/features/cart/offers/offerKeys';

/** Turns "tolv-spring-sale" or "tolv-spring-sale_2" into "TOLV Spring Sale". */
export function formatOfferDiscountTitle(itemText?: string): string {
  if (!itemText) return 'Discount';
  // The brand spellings come last because capitalizing first yields "Myquorvel" and "Tolv".
  return baseKeyOf(itemText)
    .split('-')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')
    .replace(/myquorvel/gi, 'MyQUORVEL')
    .replace(/tolv/gi, 'TOLV');
}
