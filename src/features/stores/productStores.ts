import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { convertToSentence } from '@/core/text/lists';
import { selectStoresWhereProductIsAvailable } from '@/features/products/details/availability';
import { selectVariant } from '@/features/products/details/chosenVariant';
import { selectStoreId, selectStoreIds } from './selectors';

const MOST_SHOWN = 3;

export const selectLimitedStoresIdsWithVariant = createSelector(
  selectStoreIds,
  selectStoresWhereProductIsAvailable,
  (ids, available) => ids.filter((id) => available.includes(id)).slice(0, MOST_SHOWN),
);

/** The store chosen for this product, or the shopper's own store. */
export const selectProductSpecificStoreId = (state: RootState, productId: string): string =>
  own(state.products.alternativeSelectedStores, productId) || selectStoreId(state);

/** Says what the shopper must choose to see a store's stock; null if nothing is missing. */
export const selectMakeSelectionsForStoreAvailabilityMessage = createSelector(
  (state: RootState, productId: string) =>
    own(state.products.products, productId)?.variationAttributes,
  selectVariant,
  (attributes = [], chosen): string | null => {
    const missing = attributes.filter(({ id }) => !own(chosen, id)).map(({ name }) => name);
    const names = convertToSentence(missing, 'and');
    return names ? `Select ${names} to view store availability.` : null;
  },
);
