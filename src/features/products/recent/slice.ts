/*
 * Stores the recently viewed products as an ordered list of ids plus the search records by id.
 * Loading the saved list and adding a product both end in the same step, which takes over the
 * order of the response. The operations build their next request from the stored ids, so that
 * order carries over from one view to the next.
 */
import { createSlice, original } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reuseEqual } from '@/core/records/reuseEqual';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { ProductSearchRecord } from '@/features/search/query/models';
import { getRecentlyViewedProducts, updateRecentlyViewedProducts } from './operations';

interface RecentlyViewedProductsState {
  error: HttpErrorResponseModel | null;
  isPending: boolean;
  entities: Record<string, ProductSearchRecord>;
  /** The last viewed product comes first. */
  productIds: string[];
}

const nothingViewed: RecentlyViewedProductsState = {
  error: null,
  isPending: false,
  entities: {},
  productIds: [],
};

/** Removes products that are missing from the response, because they have left the search index. */
function keep(state: RecentlyViewedProductsState, { results }: { results: ProductSearchRecord[] }) {
  // The records as they were before this update, as plain objects instead of Immer drafts, for
  // comparison with the new ones.
  const held = original(state)?.entities;
  for (const record of results) {
    state.entities[record.objectID] = reuseEqual(held, record.objectID, record);
  }
  // A record whose id is dropped here remains in the entities but is no longer shown, because the
  // selectors start from this list. An empty response empties the list.
  state.productIds = results.map(({ objectID }) => objectID);
}

const recentlyViewedProducts = createSlice({
  name: 'recentlyViewedProducts',
  initialState: nothingViewed,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, {
      // A request may still be running when the shopper is forgotten, so its pending flag is kept
      // while the list, records and error are reset.
      userState: ({ isPending }) => ({ ...nothingViewed, isPending }),
    });
    on(getRecentlyViewedProducts, { pending: 'isPending', error: 'error' }).fulfilled(keep);
    on(updateRecentlyViewedProducts, { pending: 'isPending', error: 'error' }).fulfilled(keep);
  }),
});

export const recentlyViewedProductsReducer = recentlyViewedProducts.reducer;

declare module '@/core/store/state' {
  interface RootState {
    recentlyViewedProducts: RecentlyViewedProductsState;
  }
}
