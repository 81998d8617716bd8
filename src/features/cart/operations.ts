import { HttpStatusCodes } from '@/api/http/status';
import type { ServiceResult } from '@/core/errors/requestError';
import { HapticFeedback } from '@/core/format/haptics';
import { notify, operation, type Request } from '@/core/store/operation';
import type { AppDispatch, RootState } from '@/core/store/state';
import { type AddToCartPayload, CartApi, type CartLineChange } from './api';
import { addToCartErrorEvent, getCartErrorEvent } from './events';
import type { CartModel } from './models';

/** All these answers are the whole cart, so the newest of them counts. */
const place = () => 'cart';

export const getCart = operation(
  'getCart',
  async () => {
    const result = await CartApi.getCart();
    if (result.error) getCartErrorEvent(result.error.messageFromData);
    return result;
  },
  { place },
);

/** After a change the cart is loaded afresh; a change "not modified" waits for that load. */
async function reconcile(
  result: ServiceResult<CartModel>,
  dispatch: AppDispatch,
  getState: () => RootState,
): Promise<ServiceResult<CartModel>> {
  const held = getState().cart.cartDetails;
  const reload = dispatch(getCart());
  if (result.status !== HttpStatusCodes.NOT_MODIFIED) return result;
  if (held) return { data: held };
  const { payload } = await reload;
  return { data: payload as CartModel };
}

export const addToCart = operation(
  'addToCart',
  async (
    { payload, onSuccess, onError }: Request<AddToCartPayload, [undefined, CartModel | undefined]>,
    { dispatch, getState },
  ) => {
    const result = await CartApi.addToCart(payload);
    if (result.error) {
      HapticFeedback.error();
      addToCartErrorEvent(result.error.messageFromData, payload.itemId);
      notify(onError);
      return result;
    }
    const reconciled = await reconcile(result, dispatch, getState);
    HapticFeedback.success();
    notify(onSuccess, undefined, reconciled.data);
    return reconciled;
  },
);

export const updateCart = operation(
  'updateCart',
  async (change: CartLineChange, { dispatch, getState }) => {
    const cartId = change.cartId || (await CartApi.getCart()).data?.cartId || '';
    const result = await CartApi.updateCart({ ...change, cartId });
    return result.error ? result : reconcile(result, dispatch, getState);
  },
);
