import { AuthService } from '@/api/session/AuthService';
import { CartApi } from '@/features/cart/api';
import type { CartModel } from '@/features/cart/models';
import { OrdersApi } from '../api';
import { confirmationOf, type OrderConfirmationModel } from './confirmation';

/** Of the orders of a customer, the one that was not there before; a guest has no list. */
async function numberOfNewOrder(knownNumbers: string[]): Promise<string> {
  if (AuthService.isGuest) return '';
  const { data } = await OrdersApi.getOnlineOrders(1);
  const [newest] = data?.orders ?? [];
  return newest && !knownNumbers.includes(newest.number) ? newest.number : '';
}

/**
 * An order may have been placed though no answer has told so. The service orders a cart once, and
 * gives a new one after it: the cart tells what has happened.
 */
export async function findLostOrder(
  cart: CartModel,
  knownNumbers: string[],
): Promise<OrderConfirmationModel | undefined> {
  const { customerId } = AuthService;
  const { data: present } = await CartApi.getCart();
  // A new session has a new cart too, but the products come along.
  const isSameShopper = customerId !== undefined && AuthService.customerId === customerId;
  const isOrdered =
    isSameShopper && present && present.cartId !== cart.cartId && present.items.length === 0;
  return isOrdered ? confirmationOf(cart, await numberOfNewOrder(knownNumbers)) : undefined;
}
