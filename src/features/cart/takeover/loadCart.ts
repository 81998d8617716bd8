import { waitForAuth } from '@/api/auth/waiting';
import { isRefusal } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { type OperationTools, untilSettled } from '@/core/store/operation';
import type { AppDispatch } from '@/core/store/state';
import { clearUserCartState } from '../actions';
import { CartApi } from '../api';
import type { CartModel } from '../models';
import { cartsLeftBehind, noteCart, reserveCarts } from './filledCarts';
import { takeoverCart } from './takeoverCart';

type Failure = HttpErrorResponseModel | undefined;

/**
 * Moves products of earlier sessions into the current cart. Returns the error if some may still have
 * to be moved, because the server didn't respond or had an error.
 */
async function takeCartsOver(dispatch: AppDispatch): Promise<Failure> {
  const { customerId = '', isAuthenticated, isCustomer, isGuest } = AuthService;
  if (!isAuthenticated) return undefined;
  // Screens still show the guest's cart, which contains another customer's products.
  if (isCustomer && reserveCarts(customerId)) dispatch(clearUserCartState());

  const left = cartsLeftBehind();
  if (isGuest && left.length > 0) {
    // A guest can't sign in to get their cart back, so note its id before products move into
    // it.
    const { data, error } = await CartApi.getCart();
    if (!data?.cartId) return error;
    noteCart({ customerId, isGuest, cartId: data.cartId }, false);
  }
  let failure: Failure;
  for (const { customerId: guestCustomerId, cartId: guestCartId } of left) {
    if (AuthService.customerId !== customerId) return undefined;
    const carts = { authed: isCustomer, guestCustomerId, guestCartId };
    const moved = await untilSettled(dispatch(takeoverCart(carts)));
    if (takeoverCart.rejected.match(moved) && !isRefusal(moved.payload?.status)) {
      failure = moved.payload;
    }
  }
  return failure;
}

let takeover: Promise<Failure> = Promise.resolve(undefined);

/**
 * Loads the session's cart with `read`, after moving the products of earlier sessions into it.
 */
export async function loadCart(
  { dispatch }: Pick<OperationTools, 'dispatch'>,
  read: () => Promise<ServiceResult<CartModel>> = CartApi.getCart,
): Promise<ServiceResult<CartModel>> {
  // The cart can be opened before the session is ready.
  await waitForAuth();
  takeover = takeover.then(() => takeCartsOver(dispatch));
  const failure = await takeover;
  const result = await read();
  // Don't show an empty cart while products wait in another one.
  return failure && result.data?.items.length === 0 ? { error: failure } : result;
}
