import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { clearConnectionError } from '@/core/errors/slice';
import { logNonFatal } from '@/core/reports/crashLogger';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { getStores } from '@/features/stores/data/operations';
import { HapticFeedback } from '@/platform/haptics';
import { type AddToCartPayload, CartApi, IN_CART } from '../api';
import { addedToCartMarketingEvent, addToCartAnalyticsEvent, addToCartErrorEvent } from '../events';
import type { CartModel } from '../models';
import { reconcile } from '../operations';
import { addOnce } from './addOnce';

/** The store is not known while the list of stores has not come. */
function reportMissingStore(
  { addToCartType, pickUpFromStoreId }: AddToCartPayload,
  { dispatch, getState }: OperationTools,
): void {
  if (addToCartType !== 'bopis' || pickUpFromStoreId !== undefined) return;
  if (getState().stores.ids.length === 0) dispatch(getStores());
  logNonFatal('pickUpFromStoreId is undefined', 'addToCart');
}

async function add(payload: AddToCartPayload, store: OperationTools) {
  const held = store.getState().cart.cartDetails;
  const { data: cart, error } = held ? { data: held } : await CartApi.getCart();
  const cartId = payload.cartId || cart?.cartId;
  if (!cart || !cartId) {
    return { error: error ?? HttpErrorResponseModel({ message: 'There is no cart to add to' }) };
  }
  return reconcile(await addOnce({ ...payload, cartId }, cart), store);
}

export const addToCart = operation(
  'addToCart',
  async (
    { payload, onSuccess, onError }: Request<AddToCartPayload, [undefined, CartModel | undefined]>,
    store,
  ) => {
    reportMissingStore(payload, store);
    const result = await add(payload, store);
    const { data: cart, error } = result;
    // It is nothing to the next shopper.
    if (store.hasLeft()) return result;
    if (error) {
      HapticFeedback.error();
      addToCartErrorEvent(error.messageFromData, payload.itemId);
      notify(onError);
    } else {
      // The answer may have timed out, but the product has arrived.
      store.dispatch(clearConnectionError());
      HapticFeedback.success();
      notify(onSuccess, undefined, cart);
      if (cart) {
        addToCartAnalyticsEvent(cart, payload);
        addedToCartMarketingEvent(cart, payload);
      }
    }
    return result;
  },
  IN_CART,
);
