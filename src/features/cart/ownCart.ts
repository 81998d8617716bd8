import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, modelOf } from '@/api/http/service';
import { HttpStatusCodes } from '@/api/http/status';
import { API_PATHS } from '@/api/paths';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { nextMoment } from '@/core/store/moment';
import { watchShopper } from '@/core/store/shopperChange';
import { CartModel } from './models';
import { forgetCarts, noteCart } from './takeover/filledCarts';

export type CartResult = ServiceResult<CartModel>;

export const cart = queuedApi();

/** The newest cart that was loaded, and the guest or customer who owns it. */
let known: { customerId?: string; cart?: CartModel; asOf?: number } = {};

/** The newest cart of the session. Right after a sign-in, the store still has the previous one. */
export const ownCart = (): CartModel | undefined =>
  known.customerId === AuthService.customerId ? known.cart : undefined;

/**
 * Forgets a cart that was ordered or deleted, so that its products aren't moved into the next one.
 */
export function leaveCartBehind(cartId = known.cart?.cartId): void {
  forgetCarts((cart) => cart.cartId === cartId);
  if (known.cart?.cartId === cartId) known = {};
}

/**
 * Returns the session's cart from a response, and notes whether it has products. A cart that is
 * being `changed` is noted before the request, because the response may be lost or arrive after the
 * app was closed. If a read is answered without a body, `unchanged` returns the cart to go on with.
 */
export async function cartOf(
  request: Promise<ServiceResult>,
  changed?: string,
  unchanged = ownCart,
): Promise<CartResult> {
  const { customerId, isGuest } = AuthService;
  const note = (cartId?: string, isEmpty = false) => {
    if (customerId && cartId) noteCart({ customerId, isGuest, cartId }, isEmpty);
  };
  note(changed);
  let result = await modelOf(request, CartModel, AS_SENT);
  const isOwn = AuthService.customerId === customerId;
  const held = isOwn ? unchanged() : undefined;
  if (result.isUnchanged && held) result = { data: held, asOf: result.asOf };
  const { data: cart, asOf = nextMoment() } = result;
  const { cartId, items } = cart ?? {};
  if (isOwn && cartId && asOf > (known.asOf ?? 0)) known = { customerId, cart, asOf };
  note(cartId ?? changed, items?.length === 0);
  return result;
}

export const getCart = (options?: Options): Promise<CartResult> =>
  cartOf(cart.get(API_PATHS.cart, undefined, options));

/**
 * Like `watchShopper`, but a guest who signs in still counts as the same shopper, so that they keep the
 * products that they are adding.
 */
export function watchOwner(): () => boolean {
  const { isReturningCustomer } = AuthService;
  const hasLeft = watchShopper();
  return () => isReturningCustomer && hasLeft();
}

function withoutCart(message: string): ServiceResult<never> {
  const status = HttpStatusCodes.BAD_REQUEST;
  return { error: HttpErrorResponseModel({ status, message }), status };
}

/** Calls `use` with the id of the session's cart. */
export async function withCart<T>(
  use: (cartId: string) => Promise<ServiceResult<T>>,
): Promise<ServiceResult<T>> {
  if (!ownCart()) {
    const { error } = await getCart();
    if (error) return withoutCart('Failed to fetch cart');
  }
  const { cartId } = ownCart() ?? {};
  return cartId ? use(cartId) : withoutCart('Unable to obtain cartId from cart');
}
