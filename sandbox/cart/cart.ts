import { randomUUID } from 'node:crypto';
import { perWorld, type World } from '../world';

/** The details of a gift card. One that is sent by mail has only a `value`. */
export interface GiftCardInfo {
  value: number;
  /** The design of an emailed card, which is also the name of its picture. */
  giftCardOptionId?: string;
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
  /** The store for a pickup, or the one that a same-day delivery comes from. */
  pickUpFromStoreId: string | null;
  isSameDayDelivery: boolean;
  variantAttributes: Record<string, string[]>;
  giftCardInfo?: GiftCardInfo;
  /** For a service: the `itemId` of the product that it is for. */
  serviceParentId?: string;
  /** For a free gift: the `itemId` of the product that it comes with. */
  giftOf?: string;
  registryId?: string;
  /** Whether the quantity is fixed, as it is after a price match. */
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
  /** Set by guests, and by customers who want another address than their account's. */
  email?: string;
  shippingAddress?: CartAddress;
  billingAddress?: CartAddress;
  /** The id of the registry whose owner receives the order. */
  registryShippedTo?: string;
  /** The key of a method. Without it, the first available one is used. */
  shippingMethod?: string;
  giftMessage?: { recipientEmail?: string; message: string };
  /** Whether package protection was chosen. */
  isProtected?: boolean;
  offers: string[];
  coupons: string[];
  /** Gift cards to pay with. */
  giftCards: { id: string; number: string }[];
  payment?: CartPayment;
}

/** Carts by customer id, including those of guests. */
export const carts = perWorld(() => new Map<string, Cart>());

const newCart = (): Cart => ({
  cartId: `cart-${randomUUID()}`,
  items: [],
  offers: [],
  coupons: [],
  giftCards: [],
});

/** A customer's cart. It is new if there was none, or if the last one was ordered or deleted. */
export function cartOf(world: World, customerId: string): Cart {
  const cart = carts(world).get(customerId) ?? newCart();
  carts(world).set(customerId, cart);
  return cart;
}

/** Whether a line stands on its own. Services and free gifts belong to another line. */
export const isChosen = ({ serviceParentId, giftOf }: CartLine): boolean =>
  !serviceParentId && !giftOf;

/** Services and emailed gift cards aren't shipped. */
export const isShipped = (line: CartLine): boolean =>
  !line.pickUpFromStoreId && !line.serviceParentId && !line.giftCardInfo?.recipientEmail;

export const isDelivered = (line: CartLine): boolean => isShipped(line) || line.isSameDayDelivery;

export const countOf = (lines: CartLine[]): number =>
  lines.reduce((sum, { quantity }) => sum + quantity, 0);
