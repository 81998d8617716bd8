import { withRetries } from '@/api/http/withRetries';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { nextMoment } from '@/core/store/moment';
import { type OperationTools, operation } from '@/core/store/operation';
import { noteReset } from '@/features/orders/placing/ordersInDoubt';
import { CartApi } from './api';
import { type Callbacks, notifyCaller } from './callbacks';
import { cartOperation } from './cartOperation';
import { getCartErrorEvent } from './events';
import type { CartModel } from './models';
import { cartsLeftBehind } from './takeover/filledCarts';
import { loadCart } from './takeover/loadCart';

type CartResult = ServiceResult<CartModel>;
type Tools = Pick<OperationTools, 'dispatch' | 'getState'>;

/** `afterFailure` is for the reload after a failed change: it doesn't mean that the cart works. */
type Load = { afterFailure: boolean } | undefined;

export const getCart = cartOperation('getCart', async (_: Load, store) => {
  let result = await loadCart(store);
  const held = store.getState().cart.cartDetails;
  // Without taxes and fees, the total would drop just as the shopper is about to pay it.
  if (held?.isWithTaxes && held.cartId === result.data?.cartId) {
    const withTaxes = await CartApi.getCartWithTaxes();
    // If its taxes aren't known, the new cart is shown without them.
    if (!withTaxes.isUnchanged) result = withTaxes;
  }
  if (result.error) getCartErrorEvent(result.error.messageFromData);
  return result;
});

/** Like `getCart`, but amounts aren't marked as pending, and a failure isn't shown as an error. */
export const refreshCart = cartOperation('refreshCart', (_: undefined, store) => loadCart(store));

/** Marks an error as new, so that it is shown even if a newer cart has arrived. */
const failed = (result: CartResult): CartResult => ({ ...result, asOf: nextMoment() });

/**
 * A change that returns the cart. Reloads the cart if the change fails, if it changes nothing, or if
 * products of an earlier session are still missing.
 */
export const cartChange = <Arg = void>(
  type: string,
  run: (arg: Arg, tools: OperationTools) => Promise<CartResult>,
) =>
  cartOperation(type, async (arg: Arg, tools) => {
    const result = await run(arg, tools);
    if (!result.data) tools.dispatch(getCart({ afterFailure: Boolean(result.error) }));
    if (result.data?.items.length === 0 && cartsLeftBehind().length > 0) return loadCart(tools);
    return result.error ? failed(result) : result;
  });

/** Reloads the cart after its lines have changed. */
export async function reconcile(
  result: CartResult,
  { dispatch, getState }: Tools,
): Promise<CartResult> {
  const reload = dispatch(getCart({ afterFailure: Boolean(result.error) }));
  if (result.error) return failed(result);
  // Without data, the response says that the current cart is up to date.
  const data = result.data ?? getState().cart.cartDetails;
  if (data) return { ...result, data };
  const loaded = await reload;
  if (getCart.rejected.match(loaded)) return { error: loaded.payload ?? HttpErrorResponseModel() };
  return { ...result, data: getState().cart.cartDetails ?? undefined };
}

/**
 * Includes taxes and fees, like the total of the order. A payment can't be made without it, not even
 * one that was approved at PayPal, so a request that is lost is sent again.
 */
export const getCartWithTaxes = cartOperation(
  'getCartWithTaxes',
  async (callbacks: Callbacks = {}, store) => {
    let result = await loadCart(store, () => withRetries(CartApi.getCartWithTaxes));
    // An "unchanged" cart doesn't help if its taxes aren't known.
    if (result.isUnchanged) result = { error: HttpErrorResponseModel() };
    if (result.error) getCartErrorEvent(result.error.messageFromData);
    notifyCaller(callbacks, result);
    return result;
  },
);

/** Replaces a broken cart with an empty one. */
export const deleteCart = operation('deleteCart', async (_: undefined, tools) => {
  noteReset();
  const result = await CartApi.deleteCart(tools);
  tools.dispatch(getCart({ afterFailure: Boolean(result.error) }));
  return result;
});
