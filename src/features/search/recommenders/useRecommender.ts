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
  /** Whether to ask at all. */
  isWanted?: boolean;
  /** The piece of content that asks. One that is loaded again asks again. */
  askedBy?: object;
}

export interface Suggestions {
  products: ProductCardRecord[];
  /** There are none to show yet. */
  isPending: boolean;
}

export const NO_RECORDS: ProductSearchRecord[] = [];

/**
 * Suggested products. They are asked for again when the question changes, and the old ones stay
 * until the new ones are there.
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page may be loaded again to see what failed
  useEffect(() => {
    if (ask) dispatch(ask({ filters, limit, threshold, objectID, recommenderId }));
  }, [dispatch, ask, filters, limit, threshold, objectID, recommenderId, askedBy]);

  return { products, isPending: Boolean(ask) && !records };
}
