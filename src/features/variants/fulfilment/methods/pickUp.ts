import { selectIsEmployee } from '@/api/account/selectors';
import { getIsBeforeHour } from '@/core/format/dates';
import type { RootState } from '@/core/store/state';
import { selectBopisDetails, selectBopisString } from '@/features/content/settings/pickUp';
import { selectProductDetails } from '@/features/products/details/selectors';
import { selectShowFulfillmentBasedOnInStockDate } from '@/features/products/messages/availability';
import { selectCanPickUpAt } from '@/features/stores/find/canPickUpAt';
import { selectProductSpecificStoreId } from '@/features/stores/productStores';

/**
 * Where the chosen variant can be picked up: at the store chosen for it, only elsewhere, nowhere; or
 * that is open, until the shopper has chosen a variant or a store.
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
  // Their purchases are only shipped.
  if (selectIsEmployee(state)) return 'nowhere';
  if (!variantId) return 'no-variant';
  if (!canBePickedUp(state, productId, variantId)) return 'nowhere';
  const storeId = selectProductSpecificStoreId(state, productId);
  if (!storeId) return 'no-store';
  return selectCanPickUpAt(state, { storeId, productId, variantId }) ? 'here' : 'elsewhere';
}

const LAST_HOUR = 18;

/** When an order that is placed now is ready; "" where the site promises nothing. */
export const selectPickUpTime = (state: RootState): string =>
  getIsBeforeHour(Date.now(), LAST_HOUR) ? selectBopisString(state) : 'Pickup tomorrow morning';
