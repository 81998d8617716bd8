import { randomUUID } from 'node:crypto';
import { part, type World } from '../world';

/** What is written on a gift card; one that goes by mail has its amount alone. */
export interface GiftCardInfo {
  value: number;
  recipientEmail?: string;
  emailDeliveryDate?: string | null;
  message?: string;
}

export interface CartLine {
  itemId: string;
  productId: string;
  name: string;
  sku: string;
  quantity: number;
  unitPrice: number;
  /** Also the store that a same-day delivery comes from. */
  pickUpFromStoreId: string | null;
  isSameDayDelivery: boolean;
  variantAttributes: Record<string, string[]>;
  giftCardInfo?: GiftCardInfo;
  /** The line whose product a service is for. */
  serviceParentId?: string;
  /** The line whose product brings this one for free. */
  giftOf?: string;
  registryId?: string;
  /** After a price match. */
  hasQuantityLock?: boolean;
}

export interface CartAddress {
  addressId?: string;
  address1: string;
  address2?: string;
  city: string;
  firstName: string;
  lastName: string;
  phone?: string;
  stateCode: string;
  zip: string;
}

interface CartPayment {
  id: string;
  type: string;
}

export interface Cart {
  cartId: string;
  items: CartLine[];
  /** Of a guest, or of a customer who wants mail elsewhere this time. */
  email?: string;
  shippingAddress?: CartAddress;
  billingAddress?: CartAddress;
  /** The registry to whose owner it all goes. */
  registryShippedTo?: string;
  /** By its key; the service chooses for who doesn't. */
  shippingMethod?: string;
  giftMessage?: { recipientEmail?: string; message: string };
  /** With package protection. */
  isProtected?: boolean;
  offers: string[];
  coupons: string[];
  /** Gift cards that pay. */
  giftCards: { id: string; number: string }[];
  payment?: CartPayment;
}

/** The carts by customer id, guests included. */
export const carts = part(() => new Map<string, Cart>());

const newCart = (): Cart => ({
  cartId: `cart-${randomUUID()}`,
  items: [],
  offers: [],
  coupons: [],
  giftCards: [],
});

/** Who has none, because the last one was ordered or deleted, gets a new one. */
export function cartOf(world: World, customerId: string): Cart {
  const cart = carts(world).get(customerId) ?? newCart();
  carts(world).set(customerId, cart);
  return cart;
}

/** What the shopper has chosen: no service, and no free gift. */
export const isChosen = ({ serviceParentId, giftOf }: CartLine): boolean =>
  !serviceParentId && !giftOf;

/** Services and cards by e-mail need no parcel. */
export const isShipped = (line: CartLine): boolean =>
  !line.pickUpFromStoreId && !line.serviceParentId && !line.giftCardInfo?.recipientEmail;

export const isDelivered = (line: CartLine): boolean => isShipped(line) || line.isSameDayDelivery;

export const countOf = (lines: CartLine[]): number =>
  lines.reduce((sum, { quantity }) => sum + quantity, 0);
