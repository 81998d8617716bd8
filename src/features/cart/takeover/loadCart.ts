import { waitForAuth } from '@/api/auth/waiting';
import { AuthService } from '@/api/session/AuthService';
import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import type { AppDispatch } from '@/core/store/state';
import { CartApi } from '../api';
import type { CartModel } from '../models';
import { clearUserCartState } from '../slice';
import { cartsLeftBehind, noteCart, reserveCarts } from './filledCarts';
import { takeoverCart } from './takeoverCart';

type Failure = HttpErrorResponseModel | undefined;

/** Gives the failure of a takeover that nobody has answered. */
async function takeCartsOver(dispatch: AppDispatch): Promise<Failure> {
  const { customerId = '', isAuthenticated, isCustomer, isGuest } = AuthService;
  if (!isAuthenticated) return undefined;
  // The screens still show the guest's cart, with another customer's products.
  if (isCustomer && reserveCarts(customerId)) dispatch(clearUserCartState());

  const left = cartsLeftBehind();
  if (isGuest && left.length > 0) {
    // Nobody signs in to a guest's cart: its id must be known before products move into it.
    const { data } = await CartApi.getCart();
    if (!data?.cartId) return undefined;
    noteCart({ customerId, isGuest, cartId: data.cartId }, false);
  }
  let unanswered: Failure;
  for (const { customerId: guestCustomerId, cartId: guestCartId } of left) {
    if (AuthService.customerId !== customerId) return undefined;
    const carts = { authed: isCustomer, guestCustomerId, guestCartId };
    const moved = await dispatch(takeoverCart(carts));
    if (takeoverCart.rejected.match(moved) && !moved.payload?.status) unanswered = moved.payload;
  }
  return unanswered;
}

let takeover: Promise<Failure> = Promise.resolve(undefined);

/** The session's cart, once what former sessions have left behind has moved into it. */
export async function loadCart({
  dispatch,
  getState,
}: Pick<OperationTools, 'dispatch' | 'getState'>): Promise<ServiceResult<CartModel>> {
  // Who opens the cart as soon as the app is there is ahead of the session.
  await waitForAuth(getState);
  takeover = takeover.then(() => takeCartsOver(dispatch));
  const unanswered = await takeover;
  const result = await CartApi.getCart();
  // While products wait in a cart that can't be reached, nobody may say that there are none.
  return unanswered && result.data?.items.length === 0 ? { error: unanswered } : result;
}
