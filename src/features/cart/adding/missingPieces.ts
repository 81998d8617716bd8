import type { CartItemsModel, CartModel } from '../models';
import type { GiftCardInfo } from '../requests';

export interface Addition {
  /** The variant's SKU. */
  itemId: string;
  quantity?: number;
  pickUpFromStoreId?: string | null;
  giftCardInfo?: GiftCardInfo | null;
}

/** Lines with a store are counted separately. */
const kindOf = ({ itemId, pickUpFromStoreId }: Addition) =>
  `${itemId} ${Boolean(pickUpFromStoreId)}`;

const additionOf = (line: CartItemsModel): Addition => ({ ...line, itemId: line.sku });

/**
 * How many pieces of each kind the shopper has added since the app was started, less those removed.
 * Only includes changes that the server has confirmed.
 */
let confirmed: Readonly<Record<string, number>> = {};

/** A cart, with the additions that were confirmed when it was read. */
export interface SeenCart {
  cart: CartModel;
  confirmed: typeof confirmed;
}

export const see = (cart?: CartModel | null): SeenCart | undefined =>
  cart ? { cart, confirmed } : undefined;

export function noteAdded(additions: Addition[]): void {
  for (const addition of additions) {
    const kind = kindOf(addition);
    confirmed = { ...confirmed, [kind]: (confirmed[kind] ?? 0) + (addition.quantity ?? 1) };
  }
}

/** Without this, an addition couldn't be found after a line of the same product was reduced. */
export function noteEdited(former?: CartItemsModel, present?: CartItemsModel): void {
  if (former) noteAdded([{ ...additionOf(former), quantity: -former.quantity }]);
  if (present) noteAdded([additionOf(present)]);
}

/** How many pieces in the cart aren't the result of a confirmed change. */
function unexplainedIn(seen: SeenCart, kind: string): number {
  const lines = seen.cart.items.filter((line) => kindOf(additionOf(line)) === kind);
  return lines.reduce((sum, { quantity }) => sum + quantity, 0) - (seen.confirmed[kind] ?? 0);
}

/**
 * How many pieces of each addition the cart still lacks. Several additions of a product can be in
 * flight, so pieces that belong to another one don't count.
 */
export const missingIn = (additions: Addition[], now?: SeenCart, before?: SeenCart): number[] =>
  additions.map((addition) => {
    const { quantity = 1 } = addition;
    if (!now || now.cart.cartId !== before?.cart.cartId) return quantity;
    const kind = kindOf(addition);
    const missing = quantity + unexplainedIn(before, kind) - unexplainedIn(now, kind);
    return Math.min(Math.max(missing, 0), quantity);
  });

/**
 * Names an addition, so that another attempt is recognized. It may have another quantity. For a gift
 * card that is sent at once, the delivery time differs with each attempt, so only the day counts.
 */
export function nameOf({ quantity: _, giftCardInfo, ...addition }: Addition) {
  const day = giftCardInfo?.emailDeliveryDate?.split('T', 1);
  return [addition, giftCardInfo && { ...giftCardInfo, emailDeliveryDate: day }];
}
