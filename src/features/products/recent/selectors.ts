import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { selectProductCards } from '@/features/search/state/cards';

const MOST_SHOWN = 10;

const selectIds = (state: RootState) => state.recentlyViewedProducts.productIds;

/**
 * The products viewed last, without the one on the open page. On other screens, `productId` is ""
 * and all are returned.
 */
export const selectRecentlyViewedProductIds = createSelector(
  selectIds,
  (_: RootState, productId: string) => productId,
  (ids, productId) => (productId ? ids.filter((id) => id !== productId).slice(0, MOST_SHOWN) : ids),
);

export const selectHasRecentlyViewedProductsError = (state: RootState): boolean =>
  state.recentlyViewedProducts.error !== null;

const selectRecords = createSelector(
  selectRecentlyViewedProductIds,
  (state: RootState) => state.recentlyViewedProducts.entities,
  (ids, entities) => ids.map((id) => own(entities, id)).filter((record) => record !== undefined),
);

/** The cards of the products that have been loaded. */
export const selectRecentlyViewedProductsSearchResults = (state: RootState, productId: string) =>
  selectProductCards(state, selectRecords(state, productId));
