import { AuthService } from '@/api/session/AuthService';
import type { ServiceResult } from '@/core/errors/requestError';
import type { AppDispatch } from '@/core/store/state';
import { CartApi } from './api';
import { cartsLeftBehind, forgetCarts, noteCart } from './filledCarts';
import type { CartModel } from './models';
import { takeoverCart } from './takeover';

/** Gives the present cart when the last of the others has moved into it. */
async function takeCartsOver(dispatch: AppDispatch): Promise<CartModel | undefined> {
  const { customerId = '', isAuthenticated, isCustomer, isGuest } = AuthService;
  if (!isAuthenticated) return undefined;
  // Another customer's products wait for that customer.
  if (isCustomer) forgetCarts((cart) => !cart.isGuest && cart.customerId !== customerId);

  const left = cartsLeftBehind();
  if (isGuest && left.length > 0) {
    // Nobody signs in to a guest's cart: its id must be known before products move into it.
    const { data } = await CartApi.getCart();
    if (!data?.cartId) return undefined;
    noteCart({ customerId, isGuest, cartId: data.cartId }, false);
  }
  let cart: CartModel | undefined;
  for (const { customerId: guestCustomerId, cartId: guestCartId } of left) {
    if (AuthService.customerId !== customerId) return undefined;
    const arrival = takeoverCart({ authed: isCustomer, guestCustomerId, guestCartId });
    const { payload } = await dispatch(arrival);
    cart = payload && 'cart' in payload ? payload.cart : undefined;
  }
  return cart;
}

let takeover: Promise<CartModel | undefined> = Promise.resolve(undefined);

/** The session's cart, once what former sessions have left behind has moved into it. */
export async function loadCart(dispatch: AppDispatch): Promise<ServiceResult<CartModel>> {
  takeover = takeover.then(() => takeCartsOver(dispatch));
  const cart = await takeover;
  return cart ? { data: cart } : CartApi.getCart();
}
