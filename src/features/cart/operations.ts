import { HttpStatusCodes } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { clearConnectionError } from '@/core/errors/slice';
import { nextMoment } from '@/core/store/moment';
import { type OperationTools, operation } from '@/core/store/operation';
import { noteReset } from '@/features/orders/placing/ordersInDoubt';
import { CartApi } from './api';
import { type Callbacks, tell } from './callbacks';
import { cartOperation } from './cartOperation';
import { getCartErrorEvent } from './events';
import type { CartModel } from './models';
import { loadCart } from './takeover/loadCart';

type CartResult = ServiceResult<CartModel>;
type Tools = Pick<OperationTools, 'dispatch' | 'getState'>;

export const getCart = cartOperation('getCart', async (_: undefined, store) => {
  let result = await loadCart(store);
  const held = store.getState().cart.cartDetails;
  // What the shopper is about to pay for must not get cheaper by a look at it.
  if (held?.isWithTaxes && held.cartId === result.data?.cartId) {
    result = await CartApi.getCartWithTaxes();
  }
  if (result.error) getCartErrorEvent(result.error.messageFromData);
  return result;
});

/** Like `getCart`, but it marks no amount as pending, and its failure isn't an error of the cart. */
export const refreshCart = cartOperation('refreshCart', (_: undefined, store) => loadCart(store));

/** Why a change has failed is news, whatever else has come since. */
const failed = (result: CartResult): CartResult => ({ ...result, asOf: nextMoment() });

/** A change whose answer is the cart. Without one it may have been made all the same: the cart tells. */
export const cartChange = <Arg = void>(
  type: string,
  run: (arg: Arg, tools: OperationTools) => Promise<CartResult>,
) =>
  cartOperation<Arg>(type, async (arg, tools) => {
    const result = await run(arg, tools);
    if (!result.data) tools.dispatch(getCart());
    return result.error ? failed(result) : result;
  });

/** After a change of lines the cart is loaded afresh; "not modified" stands for the cart held. */
export async function reconcile(
  result: CartResult,
  { dispatch, getState }: Tools,
): Promise<CartResult> {
  const held = getState().cart.cartDetails;
  const reload = dispatch(getCart());
  if (result.error) return failed(result);
  // The answer may have timed out, but the change was made.
  dispatch(clearConnectionError());
  if (result.data) return result;
  if (result.status === HttpStatusCodes.NOT_MODIFIED && held) return { ...result, data: held };
  const loaded = await reload;
  if (getCart.rejected.match(loaded)) return { error: loaded.payload ?? HttpErrorResponseModel() };
  return { ...result, data: getState().cart.cartDetails ?? undefined };
}

/** With taxes and fees, as the order will cost. */
export const getCartWithTaxes = cartOperation(
  'getCartWithTaxes',
  async (callbacks: Callbacks = {}) => {
    const result = await CartApi.getCartWithTaxes();
    if (result.error) getCartErrorEvent(result.error.messageFromData);
    tell(callbacks, result);
    return result;
  },
);

/** For a cart that no longer works: the shopper begins with an empty one. */
export const deleteCart = operation('deleteCart', async (_: undefined, { dispatch }) => {
  noteReset();
  const result = await CartApi.deleteCart();
  dispatch(getCart());
  return result;
});
