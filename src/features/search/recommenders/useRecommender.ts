import { useEffect } from 'react';
import { own } from '@/core/records/own';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { ProductSearchRecord } from '../query/models';
import { type ProductCardRecord, selectProductCards } from '../state/cards';
import type { RecommenderRequest } from './api';
import { RECOMMENDERS } from './kinds';

interface Question extends Partial<RecommenderRequest> {
  /** One of `RecommenderTypes`. */
  recommenderType?: string;
  recommenderId: string;
  /** Whether to load recommendations. */
  isWanted?: boolean;
  /** The content module that shows the products. When it is reloaded, so are the products. */
  askedBy?: object;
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
  askedBy,
}: Question): Suggestions {
  const dispatch = useAppDispatch();
  const kind = own(RECOMMENDERS, recommenderType ?? '');
  const ask = isWanted ? kind?.ask : undefined;
  const records = useAppSelector(
    ({ algoliaRecommenderProducts }) =>
      kind && own(algoliaRecommenderProducts[kind.entities], recommenderId),
  );
  const products = useParametricSelector(selectProductCards, records ?? NO_RECORDS);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `askedBy` reloads the products together with their page
  useEffect(() => {
    if (ask) dispatch(ask({ filters, limit, threshold, objectID, recommenderId }));
  }, [dispatch, ask, filters, limit, threshold, objectID, recommenderId, askedBy]);

  return { products, isPending: Boolean(ask) && !records };
}
