import type { CartRecord } from '../cart/cartRecord';
import { orderCart } from '../cart/ordering';
import { refuse } from '../http/routes';
import type { Charge, OrderPayment } from '../payment/charge';
import { perWorld, type World } from '../world';
import { makeOrder, type Order } from './order';
import { pastOrders } from './pastOrders';

/** All orders, oldest first. */
export const orders = perWorld(pastOrders);

const FIRST_NUMBER = 1000300;

/** Refuses a second order of a cart, but only once the first one has been placed. */
export function refuseOrdered(world: World, cartId: string): void {
  if (orders(world).some(({ cart }) => cart.cartId === cartId)) {
    refuse(409, 'This cart has been ordered already.');
  }
}

interface Placing {
  customerId: string;
  /** The cart as it was when the order was accepted. */
  cart: CartRecord;
  /** Covers the amount that gift cards don't. */
  charge?: Charge;
}

export function placeOrder(world: World, { customerId, cart, charge }: Placing): Order {
  orderCart(world, customerId, cart);
  const giftCards = cart.giftCards
    .filter(({ amount }) => amount > 0)
    .map(({ amount }): OrderPayment => ({ type: 'GIFT_CERTIFICATE', amount }));
  const order = makeOrder({
    number: `Q${FIRST_NUMBER + orders(world).length}`,
    customerId,
    placedAt: world.now(),
    cart,
    payments: charge ? [...giftCards, charge.payment] : giftCards,
    isHeld: charge?.isHeld ?? false,
  });
  orders(world).push(order);
  return order;
}

/** A customer's orders, newest first. */
export const ordersOf = (world: World, customerId: string): Order[] =>
  orders(world)
    .filter((order) => order.customerId === customerId)
    .reverse();
