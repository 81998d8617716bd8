import { createSelector } from '@reduxjs/toolkit';
import { selectPricingCustomerGroup } from '@/api/account/selectors';
import { own } from '@/core/records/own';
import { selectQuorvelImagePrefix } from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';
import {
  formatAlgoliaSearchResultCard,
  type ProductCardRecord,
} from '@/features/search/state/cards';

const MOST_SHOWN = 10;

const selectIds = (state: RootState) => state.recentlyViewedProducts.productIds;

/** The products viewed last, without the one on screen; all of them where none is. */
export const selectRecentlyViewedProductIds = createSelector(
  selectIds,
  (_: RootState, productId: string) => productId,
  (ids, productId) => (productId ? ids.filter((id) => id !== productId).slice(0, MOST_SHOWN) : ids),
);

export const selectLastTenRecentlyViewedProductIds = createSelector(selectIds, (ids) =>
  ids.slice(0, MOST_SHOWN),
);

export const selectHasRecentlyViewedProductsError = (state: RootState): boolean =>
  state.recentlyViewedProducts.error !== null;

/** The cards of these products, as far as their records are there. */
export const selectRecentlyViewedProductsSearchResults = createSelector(
  selectRecentlyViewedProductIds,
  (state: RootState) => state.recentlyViewedProducts.entities,
  selectPricingCustomerGroup,
  selectQuorvelImagePrefix,
  (ids, entities, pricingGroup, imagePrefix): ProductCardRecord[] =>
    ids
      .map((id) => entities[id])
      .filter((record) => record !== undefined)
      .map((record) => formatAlgoliaSearchResultCard(record, pricingGroup, imagePrefix)),
);

export const createSelectRecentlyViewedCard =
  () =>
  (state: RootState, productId: string): ProductCardRecord | null => {
    const record = own(state.recentlyViewedProducts.entities, productId);
    return record
      ? formatAlgoliaSearchResultCard(
          record,
          selectPricingCustomerGroup(state),
          selectQuorvelImagePrefix(state),
        )
      : null;
  };
