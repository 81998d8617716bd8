import { selectIsEmployee } from '@/api/account/selectors';
import { getIsBeforeHour } from '@/core/dates/times';
import type { RootState } from '@/core/store/state';
import { selectBopisDetails, selectBopisString } from '@/features/content/settings/pickUp';
import { selectShowFulfillmentBasedOnInStockDate } from '@/features/products/details/availability';
import { selectProductDetails } from '@/features/products/details/selectors';
import { selectCanPickUpAt } from '@/features/stores/find/canPickUpAt';
import { selectProductSpecificStoreId } from '@/features/stores/productStores';

/**
 * Where the chosen variant can be picked up: at the selected store, only at others, or nowhere.
 * `no-variant` and `no-store` mean that the shopper still has to choose one.
 */
export type PickUp = 'here' | 'elsewhere' | 'nowhere' | 'no-variant' | 'no-store';

const canBePickedUp = (state: RootState, productId: string, variantId: string): boolean =>
  selectBopisDetails(state).bopisOn &&
  selectProductDetails(state, productId)?.canBePickedUp === true &&
  selectShowFulfillmentBasedOnInStockDate(state, { productId, validSelectedVariantId: variantId });

export function selectPickUp(
  state: RootState,
  { productId, variantId }: { productId: string; variantId: string },
): PickUp {
  // Employee orders can only be shipped.
  if (selectIsEmployee(state)) return 'nowhere';
  if (!variantId) return 'no-variant';
  if (!canBePickedUp(state, productId, variantId)) return 'nowhere';
  const storeId = selectProductSpecificStoreId(state, productId);
  if (!storeId) return 'no-store';
  return selectCanPickUpAt(state, { storeId, productId, variantId }) ? 'here' : 'elsewhere';
}

const LAST_HOUR = 18;

/** When an order placed now is ready for pickup; "" if the site doesn't say. */
export const selectPickUpTime = (state: RootState): string =>
  getIsBeforeHour(Date.now(), LAST_HOUR) ? selectBopisString(state) : 'Pickup tomorrow morning';
