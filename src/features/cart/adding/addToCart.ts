/*
 * Adds one product, passes the result through `reconcile`, and then informs analytics and the
 * caller. Whether the customer has changed is checked after both waits, since it can happen during
 * either.
 */
import { logNonFatal } from '@/core/reports/crashLogger';
import type { OperationTools } from '@/core/store/operation';
import { getStores } from '@/features/stores/operations';
import { CartApi } from '../api';
import { type CartRequest, notifyCallerWithHaptics } from '../callbacks';
import { cartOperation } from '../cartOperation';
import { addedToCartMarketingEvent, addToCartAnalyticsEvent, addToCartErrorEvent } from '../events';
import { reconcile } from '../operations';
import type { AddToCartPayload } from '../requests';

/** The store of a pickup is unknown until the list of stores has loaded. */
function reportMissingStore(
  { addToCartType, pickUpFromStoreId }: AddToCartPayload,
  { dispatch, getState }: OperationTools,
): void {
  // Only `undefined` is reported. A store of `null` was set on purpose and passes.
  if (addToCartType !== 'bopis' || pickUpFromStoreId !== undefined) return;
  // Nothing waits for the stores, so this addition is still sent without one. Loading them can
  // only help a later attempt.
  if (getState().stores.ids.length === 0) dispatch(getStores());
  logNonFatal('pickUpFromStoreId is undefined', 'addToCart');
}

export const addToCart = cartOperation(
  'addToCart',
  async ({ payload, ...callbacks }: CartRequest<AddToCartPayload>, store) => {
    reportMissingStore(payload, store);
    const result = await reconcile(await CartApi.addToCart(payload, store), store);
    // Skip the callbacks if another customer has signed in.
    if (store.hasLeft()) return result;
    const { data: cart, error } = result;
    if (error) addToCartErrorEvent(error.messageFromData, payload.itemId);
    notifyCallerWithHaptics(callbacks, result);
    // The events need the cart's contents, so a success without a cart sends neither.
    if (cart) {
      addToCartAnalyticsEvent(cart, payload);
      addedToCartMarketingEvent(cart, payload);
    }
    return result;
  },
);
