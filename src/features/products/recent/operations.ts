import { sleep } from '@/core/format/sleep';
import { operation } from '@/core/store/operation';
import { RecentlyViewedProductsApi } from './api';

/** The product on screen, which its page leaves out, and ten others. */
const MOST_PRODUCTS = 11;

let lastLookUp: Promise<unknown> = Promise.resolve();

/** Each look-up starts from the list that the one before has left in the state. */
function inTurn<Result>(lookUp: () => Promise<Result>): Promise<Result> {
  const result = lastLookUp.then(lookUp);
  // The state takes the answer in only after the look-up has ended.
  lastLookUp = result.then(() => sleep(0));
  return result;
}

/** Puts a product first in the list. */
export const updateRecentlyViewedProducts = operation(
  'updateRecentlyViewedProducts',
  (productId: string, { getState }) =>
    inTurn(() => {
      const ids = new Set([productId, ...getState().recentlyViewedProducts.productIds]);
      return RecentlyViewedProductsApi.getProducts([...ids].slice(0, MOST_PRODUCTS));
    }),
);

/** Loads the records of the list that was kept since the last run. */
export const getRecentlyViewedProducts = operation('getRecentlyViewedProducts', (_, { getState }) =>
  inTurn(() => RecentlyViewedProductsApi.getProducts(getState().recentlyViewedProducts.productIds)),
);
