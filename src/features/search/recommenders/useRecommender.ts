import { useEffect } from 'react';
import { own } from '@/core/records/own';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { ProductSearchRecord } from '../query/models';
import { type ProductCardRecord, selectProductCards } from '../state/cards';
import type { RecommenderRequest } from './api';
import { RECOMMENDERS } from './recommenders';

interface RecommenderOptions extends Partial<RecommenderRequest> {
  /** One of `RecommenderTypes`. */
  recommenderType?: string;
  recommenderId: string;
  /** Whether to load recommendations. */
  isWanted?: boolean;
  /** The content module that shows the products. When it is reloaded, so are the products. */
  reloadWith?: object;
}

export interface Suggestions {
  products: ProductCardRecord[];
  /** Whether the first response is still pending. */
  isPending: boolean;
}

export const NO_RECORDS: ProductSearchRecord[] = [];

/**
 * Loads recommended products. When the request changes, the old products stay until the new ones
 * have loaded.
 */
export function useRecommender({
  recommenderType,
  recommenderId,
  isWanted = true,
  filters,
  limit,
  threshold,
  objectID,
  reloadWith,
}: RecommenderOptions): Suggestions {
  const dispatch = useAppDispatch();
  const recommender = own(RECOMMENDERS, recommenderType ?? '');
  const load = isWanted ? recommender?.load : undefined;
  const records = useAppSelector(
    ({ algoliaRecommenderProducts }) =>
      recommender && own(algoliaRecommenderProducts[recommender.entities], recommenderId),
  );
  const products = useParametricSelector(selectProductCards, records ?? NO_RECORDS);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `reloadWith` reloads the products together with their page
  useEffect(() => {
    if (load) dispatch(load({ filters, limit, threshold, objectID, recommenderId }));
  }, [dispatch, load, filters, limit, threshold, objectID, recommenderId, reloadWith]);

  return { products, isPending: Boolean(load) && !records };
}
