/*
 * Looks up the search records of products by their object ids.
 */
import { getProductRecords, searchResult } from '@/features/search/query/client';

export const RecentlyViewedProductsApi = {
  getProducts: (objectIds: string[]) => searchResult(getProductRecords(objectIds)),
};
