import { waitForAuth } from '@/api/auth/waiting';
import { AuthService } from '@/api/session/AuthService';
import type { ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import type { AppDispatch } from '@/core/store/state';
import { CartApi } from '../api';
import type { CartModel } from '../models';
import { cartsLeftBehind, forgetCarts, noteCart } from './filledCarts';
import { takeoverCart } from './takeoverCart';

async function takeCartsOver(dispatch: AppDispatch): Promise<void> {
  const { customerId = '', isAuthenticated, isCustomer, isGuest } = AuthService;
  if (!isAuthenticated) return;
  // Another customer's products wait for that customer.
  if (isCustomer) forgetCarts((cart) => !cart.isGuest && cart.customerId !== customerId);

  const left = cartsLeftBehind();
  if (isGuest && left.length > 0) {
    // Nobody signs in to a guest's cart: its id must be known before products move into it.
    const { data } = await CartApi.getCart();
    if (!data?.cartId) return;
    noteCart({ customerId, isGuest, cartId: data.cartId }, false);
  }
  for (const { customerId: guestCustomerId, cartId: guestCartId } of left) {
    if (AuthService.customerId !== customerId) return;
    await dispatch(takeoverCart({ authed: isCustomer, guestCustomerId, guestCartId }));
  }
}

let takeover = Promise.resolve();

/** The session's cart, once what former sessions have left behind has moved into it. */
export async function loadCart({
  dispatch,
  getState,
}: Pick<OperationTools, 'dispatch' | 'getState'>): Promise<ServiceResult<CartModel>> {
  // Who opens the cart as soon as the app is there is ahead of the session.
  await waitForAuth(getState);
  takeover = takeover.then(() => takeCartsOver(dispatch));
  await takeover;
  return CartApi.getCart();
}
