import { HttpStatusCodes } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { HapticFeedback } from '@/platform/haptics';
import { type AddToCartPayload, CartApi, type CartLineChange, IN_CART } from './api';
import { addToCartErrorEvent, getCartErrorEvent } from './events';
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
async function reconcile(
  result: ServiceResult<CartModel>,
  { dispatch, getState }: OperationTools,
): Promise<ServiceResult<CartModel>> {
  if (result.error) return result;
  const held = getState().cart.cartDetails;
  const reload = dispatch(getCart());
  if (result.status !== HttpStatusCodes.NOT_MODIFIED) return result;
  if (held) return { ...result, data: held };
  const loaded = await reload;
  if (getCart.rejected.match(loaded)) return { error: loaded.payload ?? HttpErrorResponseModel() };
  return { ...result, data: loaded.payload };
}

export const addToCart = operation(
  'addToCart',
  async (
    { payload, onSuccess, onError }: Request<AddToCartPayload, [undefined, CartModel | undefined]>,
    store,
  ) => {
    const result = await reconcile(await CartApi.addToCart(payload), store);
    if (result.error) {
      HapticFeedback.error();
      addToCartErrorEvent(result.error.messageFromData, payload.itemId);
      notify(onError);
    } else {
      HapticFeedback.success();
      notify(onSuccess, undefined, result.data);
    }
    return result;
  },
  IN_CART,
);

export const updateCart = operation(
  'updateCart',
  async (change: CartLineChange, store) => {
    const cartId = change.cartId || (await CartApi.getCart()).data?.cartId || '';
    return reconcile(await CartApi.updateCart({ ...change, cartId }), store);
  },
  IN_CART,
);
