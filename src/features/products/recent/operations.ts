import { sleep } from '@/core/sleep';
import { operation } from '@/core/store/operation';
import { RecentlyViewedProductsApi } from './api';

/** The product on the open page, which isn't shown there, and ten others. */
const MOST_PRODUCTS = 11;

let lastLookUp: Promise<unknown> = Promise.resolve();

/**
 * Runs requests one after the other, because each one starts with the list that the previous one
 * has stored.
 */
function inTurn<Result>(lookUp: () => Promise<Result>): Promise<Result> {
  const result = lastLookUp.then(lookUp);
  // The state is only updated after the operation has ended.
  lastLookUp = result.then(() => sleep(0));
  return result;
}

/** Moves a product to the top of the list. */
export const updateRecentlyViewedProducts = operation(
  'updateRecentlyViewedProducts',
  (productId: string, { getState }) =>
    inTurn(() => {
      const ids = new Set([productId, ...getState().recentlyViewedProducts.productIds]);
      return RecentlyViewedProductsApi.getProducts([...ids].slice(0, MOST_PRODUCTS));
    }),
);

/** Loads the products of the list that was saved in the last run. */
export const getRecentlyViewedProducts = operation('getRecentlyViewedProducts', (_, { getState }) =>
  inTurn(() => RecentlyViewedProductsApi.getProducts(getState().recentlyViewedProducts.productIds)),
);
