import { own } from '@/core/records/own';

/** Where an offer can be used, as shown to the shopper. */
export const OfferType = {
  IN_STORE_COUPON: 'In-Store Coupon',
  IN_STORE_TICKET: 'In-Store Ticket',
  CART_DISCOUNT: 'Cart Discount',
  IN_STORE_OR_ONLINE: 'In-Store or Online',
} as const;

const AS_EDITED = {
  'in-store-coupon': OfferType.IN_STORE_COUPON,
  'in-store-ticket': OfferType.IN_STORE_TICKET,
  'cart-discount': OfferType.CART_DISCOUNT,
  'in-store/online': OfferType.IN_STORE_OR_ONLINE,
};

/**
 * Converts the content service's name of an offer type to the one shown. Unknown types stay
 * unchanged.
 */
export const offerTypeFormatter = (kind?: string): string | undefined =>
  own<string>(AS_EDITED, kind?.toLowerCase()) ?? kind;

export const isForCarts = (offerType?: string): boolean =>
  offerType === OfferType.CART_DISCOUNT || offerType === OfferType.IN_STORE_OR_ONLINE;
