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
  pickUpFromStoreId: string | null;
  variantAttributes: Record<string, string[]>;
  giftCardInfo?: GiftCardInfo;
  /** The line whose product a service is for. */
  serviceParentId?: string;
}

export interface Cart {
  cartId: string;
  items: CartLine[];
}

/** The carts by customer id, guests included. */
export const carts = part(() => new Map<string, Cart>());

export function cartOf(world: World, customerId: string): Cart {
  const cart = carts(world).get(customerId) ?? { cartId: `cart-${customerId}`, items: [] };
  carts(world).set(customerId, cart);
  return cart;
}
