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

export interface Cart {
  cartId: string;
  items: CartLine[];
  /** With package protection. */
  isProtected?: boolean;
}

/** The carts by customer id, guests included. */
export const carts = part(() => new Map<string, Cart>());

/** Who has none, because the last one was ordered or deleted, gets a new one. */
export function cartOf(world: World, customerId: string): Cart {
  const cart = carts(world).get(customerId) ?? { cartId: `cart-${randomUUID()}`, items: [] };
  carts(world).set(customerId, cart);
  return cart;
}

/** What the shopper has chosen: no service, and no free gift. */
export const isChosen = ({ serviceParentId, giftOf }: CartLine): boolean =>
  !serviceParentId && !giftOf;

export const countOf = (lines: CartLine[]): number =>
  lines.reduce((sum, { quantity }) => sum + quantity, 0);
