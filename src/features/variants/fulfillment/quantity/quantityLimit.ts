/*
 * Works out the upper limit that `QuantityRow` enforces, from the product, its delivery method
 * and, for pickup, the store chosen for that product.
 */
import type { RootState } from '@/core/store/state';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import {
  selectMaxQuantity,
  selectSelectedFulfillmentMethod,
} from '@/features/products/details/selectors';
import { selectAvailableQuantityForSpecificStore } from '@/features/products/details/storeStock';
import { selectProductSpecificStoreId } from '@/features/stores/productStores';
import { selectStoreKey } from '@/features/stores/selectors';

/**
 * The maximum quantity of an order: the store's stock for pickup, otherwise the retailer's limit.
 */
export function selectQuantityLimit(
  state: RootState,
  variant: { productId: string; variantId: string },
): number | null {
  const { productId } = variant;
  // May be null, which callers read as no limit.
  const allowed = selectMaxQuantity(state, productId);
  if (selectSelectedFulfillmentMethod(state, productId) !== AddToCartTypes.BOPIS) return allowed;
  // Stock is looked up by store key, not by store id, so the id is converted first.
  const storeKey = selectStoreKey(state, selectProductSpecificStoreId(state, productId));
  return selectAvailableQuantityForSpecificStore(state, { ...variant, storeKey }) || allowed;
}
