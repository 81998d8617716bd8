import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import { selectIsFeatureEnabled } from '@/core/remote-config/flags';
import type { RootState } from '@/core/store/state';
import type { StoreQuantity } from '../record/models';
import { selectIsGiftCard } from './selectors';
import { selectVariantOfSku } from './variantSelectors';

export type PickupAvailability = 'available' | 'unavailable' | 'bopis-unavailable';

interface VariantOfProduct {
  productId: string;
  variantId: string;
}

const NO_STOCK: StoreQuantity[] = [];

const stockOf = (state: RootState, variant: VariantOfProduct): StoreQuantity[] =>
  selectVariantOfSku(state, variant)?.storeAvailability ?? NO_STOCK;

const inStock = ({ availableQuantity }: StoreQuantity) => availableQuantity > 0;

interface VariantAtStore extends VariantOfProduct {
  storeKey?: string;
}

export const selectAvailableQuantityForSpecificStore = (
  state: RootState,
  { storeKey, ...variant }: VariantAtStore,
): number =>
  stockOf(state, variant).find(({ store }) => store === storeKey)?.availableQuantity ?? 0;

/** Whether a variant can be picked up at the store with the given key. */
export function selectProductIsAvailableForPickup(
  state: RootState,
  variant: VariantAtStore,
): PickupAvailability {
  const [storeId] = variant.storeKey?.split('-', 1) ?? [];
  if (own(state.stores.entities, storeId)?.bopisOff) return 'bopis-unavailable';
  return selectAvailableQuantityForSpecificStore(state, variant) > 0 ? 'available' : 'unavailable';
}

/** Both the remote settings and the web site's settings can turn off same-day delivery. */
export const selectSameDayDeliveryEnabled = (state: RootState): boolean =>
  selectIsFeatureEnabled(state, 'sameDayDeliveryEnabled') &&
  state.settings.settings?.sameDay?.sameDayDeliveryOn !== false;

/** Same-day delivery is disabled unless the site's settings enable it. */
export const selectIsStoreSameDayDisabled = (state: RootState, productId: string): boolean =>
  !selectSameDayDeliveryEnabled(state) ||
  !state.settings.settings?.sameDay?.sameDayDeliveryOn ||
  selectIsGiftCard(state, productId);

/** The stores that have a variant in stock. */
export const selectProductIsAvailableStoresList = createSelector(
  (state: RootState) => state.stores.ids,
  stockOf,
  (ids, stock) => {
    const withStock = new Set(stock.filter(inStock).map(({ store }) => store.slice(0, 3)));
    return ids.filter((id) => withStock.has(id));
  },
);
