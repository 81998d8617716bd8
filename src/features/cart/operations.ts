import { HttpStatusCodes } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { type OperationTools, operation } from '@/core/store/operation';
import { CartApi, type CartLineChange, IN_CART } from './api';
import { getCartErrorEvent } from './events';
import { loadCart } from './loadCart';
import type { CartModel } from './models';

export const getCart = operation(
  'getCart',
  async (_, { dispatch }) => {
    const result = await loadCart(dispatch);
    if (result.error) getCartErrorEvent(result.error.messageFromData);
    return result;
  },
  IN_CART,
);

/** After a change the cart is loaded afresh; "not modified" stands for the cart that is held. */
export async function reconcile(
  result: ServiceResult<CartModel>,
  { dispatch, getState }: Pick<OperationTools, 'dispatch' | 'getState'>,
): Promise<ServiceResult<CartModel>> {
  if (result.error) return result;
  const held = getState().cart.cartDetails;
  const reload = dispatch(getCart());
  if (result.data) return result;
  if (result.status === HttpStatusCodes.NOT_MODIFIED && held) return { ...result, data: held };
  const loaded = await reload;
  if (getCart.rejected.match(loaded)) return { error: loaded.payload ?? HttpErrorResponseModel() };
  return { ...result, data: getState().cart.cartDetails ?? undefined };
}

export const updateCart = operation(
  'updateCart',
  async (change: CartLineChange, store) => {
    const cartId = change.cartId || (await CartApi.getCart()).data?.cartId || '';
    return reconcile(await CartApi.updateCart({ ...change, cartId }), store);
  },
  IN_CART,
);
