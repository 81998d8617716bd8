import { catalogue } from '../catalogue/catalogue';
import { STORE_IDS } from '../catalogue/stores';
import { refuse } from '../http/routes';
import { buyGifts } from '../registries/registries';
import { offerRefusal, redeemOffer } from '../wallet/accountOffers';
import { book, giftCards } from '../wallet/giftCards';
import type { World } from '../world';
import { cartOf, carts } from './cart';
import { type CartRecord, cartRecord } from './cartRecord';

interface Order {
  customerId: string;
  cartId: string;
  /** Whether the order includes a payment for the amount that gift cards don't cover. */
  isPaid: boolean;
}

/**
 * The cart with taxes and fees, as it would be ordered. If it can't be ordered, the request is
 * refused with a reason for the shopper.
 */
export function orderableCart(world: World, { customerId, cartId, isPaid }: Order): CartRecord {
  const cart = cartOf(world, customerId);
  if (cart.cartId !== cartId) refuse(404, 'The cart was not found');
  if (!cart.items.length) refuse(400, 'Your cart is empty.');
  const record = cartRecord(world, customerId, { withFees: true });
  const reasons = [
    ...record.cartRequirements
      .filter(({ type }) => !isPaid || type !== 'missing.payment')
      .map(({ message }) => message),
    ...cart.offers.flatMap((key) => offerRefusal(world, customerId, key) ?? []),
  ];
  if (reasons[0]) refuse(400, reasons[0]);
  return record;
}

/** Takes shipped products from the warehouse, and then from the stores. */
function takeFromStock(world: World, { items }: CartRecord): void {
  for (const { sku, quantity, pickUpFromStoreId } of items) {
    const stock = catalogue(world).find(sku)?.variant.stock ?? {};
    let left = quantity;
    for (const place of pickUpFromStoreId ? [pickUpFromStoreId] : ['online', ...STORE_IDS]) {
      const taken = Math.min(left, stock[place] ?? 0);
      stock[place] = (stock[place] ?? 0) - taken;
      left -= taken;
    }
  }
}

function takeFromGiftCards(world: World, { giftCards: used }: CartRecord): void {
  for (const { number, amount } of used) {
    const card = giftCards(world).get(number);
    if (card && amount) book(card, 'REDEEM', -amount, world.now());
  }
}

/** Settles stock, gift cards, registries and offers, and ends the shopper's cart. */
export function orderCart(world: World, customerId: string, ordered: CartRecord): void {
  takeFromStock(world, ordered);
  takeFromGiftCards(world, ordered);
  buyGifts(world, ordered.items);
  const { orderPriceAdjustments, shippingPriceAdjustments } = ordered;
  for (const { itemText } of [...orderPriceAdjustments, ...shippingPriceAdjustments]) {
    redeemOffer(world, customerId, itemText);
  }
  if (carts(world).get(customerId)?.cartId === ordered.cartId) carts(world).delete(customerId);
}
