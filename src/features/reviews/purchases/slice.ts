/*
 * Keeps the shopper's unreviewed purchases as a lookup by id and a list of ids in the order of the
 * response. A new response adds to the lookup but replaces the list, and the selector joins the
 * two. All of it belongs to one shopper, so it returns to the initial state when the shopper is
 * forgotten.
 */
import { createSelector, createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { RootState } from '@/core/store/state';
import { getUnreviewedPurchases, type PurchasedProductModel } from './operations';

interface ProductReviewsState {
  /** By product id. */
  entities: Record<string, PurchasedProductModel>;
  /**
   * Only the products of the latest response. `entities` can hold more.
   */
  purchasedProductIds: string[];
  isPending: boolean;
  error: HttpErrorResponseModel | null;
}

const initialState: ProductReviewsState = {
  entities: {},
  purchasedProductIds: [],
  isPending: false,
  error: null,
};

const slice = createSlice({
  name: 'productReviews',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, { userState: () => initialState });
    on(getUnreviewedPurchases, { pending: 'isPending', error: 'error' }).fulfilled(
      (state, { purchasedProducts }) => {
        // Earlier entries stay, so a product that is no longer in the list can still be found by
        // its id.
        for (const one of purchasedProducts) state.entities[one.catalogItem.sku] = one;
        state.purchasedProductIds = purchasedProducts.map(({ catalogItem }) => catalogItem.sku);
      },
    );
  }),
});

export const productReviewsReducer = slice.reducer;

/**
 * An id without an entity becomes an empty array, which `flatMap` drops, so the result has no
 * gaps.
 */
export const selectUnreviewedProducts = createSelector(
  [
    ({ productReviews }: RootState) => productReviews.entities,
    ({ productReviews }: RootState) => productReviews.purchasedProductIds,
  ],
  (entities, ids) => ids.flatMap((id) => entities[id] ?? []),
);

declare module '@/core/store/state' {
  interface RootState {
    productReviews: ProductReviewsState;
  }
}
