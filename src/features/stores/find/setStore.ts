import { own } from '@/core/records/own';
import { AppAnalytics } from '@/core/reports/analytics';
import { dispatch, getState } from '@/core/store/store';
import { updateCart } from '@/features/cart/lines/operations';
import type { CartItemsModel } from '@/features/cart/models';
import { setAlternativeSelectedStores } from '@/features/products/state/slice';
import { getStoreHours, setSelectedStoreId } from '../operations';
import { changeStoreEvent } from './events';
import type { FindAStoreParams } from './findAStoreParams';
import { FeaturesWithFindAStore } from './findAStoreParams';

function setMyStore(storeId: string): void {
  AppAnalytics.setUserProperty('preferred_store', storeId);
  changeStoreEvent(storeId);
  dispatch(setSelectedStoreId(storeId));
  dispatch(getStoreHours(storeId));
}

function setStoreOfCartLine(
  storeId: string,
  { itemId, quantity, isGiftCard }: CartItemsModel,
): void {
  const change = { itemId, quantity, pickUpFromStoreId: storeId };
  // The line doesn't have all details of a gift card. Values that are left out don't change.
  dispatch(updateCart(isGiftCard ? change : { ...change, giftCardInfo: null }));
}

/**
 * Saves the store that the shopper has confirmed, for a product, for a line of the cart, or as
 * their own.
 */
export function setStore(
  storeId: string,
  hasChanged: boolean,
  { context, productId = '', itemId = '' }: FindAStoreParams,
): void {
  const isForCart = context === FeaturesWithFindAStore.Cart;
  const line = isForCart ? own(getState().cart.itemEntities, itemId || productId) : undefined;

  if (context === FeaturesWithFindAStore.ProductDetail && productId && hasChanged) {
    dispatch(setAlternativeSelectedStores(storeId, productId));
  } else if (line && hasChanged && line.pickUpFromStoreId !== storeId) {
    setStoreOfCartLine(storeId, line);
  } else setMyStore(storeId);
}
