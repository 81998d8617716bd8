/*
 * Works out the upper bound for the quantity from the chosen fulfilment method. Any method but
 * pickup uses the product's own maximum; pickup looks up the stock of the variant in the store
 * chosen for the product.
 */
import type { RootState } from '@/core/store/state';
import { AddToCartTypes } from '@/features/cart/addToCartTypes';
import {
  selectMaxQuantity,
  selectSelectedFulfillmentMethod,
} from '@/features/products/details/selectors';
import { selectStoreKey } from '@/features/stores/data/selectors';
import { selectProductSpecificStoreId } from '@/features/stores/productStores';
import { selectAvailableQuantityForSpecificStore } from '../../availability';

/** The most that can be ordered at once: what the store has, or else what the retailer allows. */
export function selectQuantityLimit(
  state: RootState,
  variant: { productId: string; variantId: string },
): number | null {
  const { productId } = variant;
  const allowed = selectMaxQuantity(state, productId);
  if (selectSelectedFulfillmentMethod(state, productId) !== AddToCartTypes.BOPIS) return allowed;
  const storeKey = selectStoreKey(state, selectProductSpecificStoreId(state, productId));
  // With 4 in the store and 10 allowed, the limit is 4. A missing count or a 0 falls through to
  // 10.
  return selectAvailableQuantityForSpecificStore(state, { ...variant, storeKey }) || allowed;
}
