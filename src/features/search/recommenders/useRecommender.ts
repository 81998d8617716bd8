import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { ProductSearchRecord } from '../query/models';
import type { RecommenderRequest } from './api';
import { RECOMMENDERS } from './kinds';
import type { RecommenderTypes } from './types';

interface Question extends Partial<RecommenderRequest> {
  /** Nothing is asked for a text that is none of the kinds. */
  recommenderType?: RecommenderTypes | string;
  recommenderId: string;
  /** Whether to ask at all. */
  isWanted?: boolean;
}

const NONE: ProductSearchRecord[] = [];

const kindOf = (name = '') =>
  Object.hasOwn(RECOMMENDERS, name) ? RECOMMENDERS[name as RecommenderTypes] : undefined;

/**
 * Products for a row of suggestions. They are asked for again when the question changes; until the
 * new ones are there, the old ones stay. Pending is a row that has none to show yet.
 */
export function useRecommender({
  recommenderType,
  recommenderId,
  isWanted = true,
  filters,
  limit,
  threshold,
  objectID,
}: Question): { products: ProductSearchRecord[]; isPending: boolean } {
  const dispatch = useAppDispatch();
  const kind = kindOf(recommenderType);
  const ask = isWanted ? kind?.ask : undefined;
  const products = useAppSelector(
    ({ algoliaRecommenderProducts }) =>
      kind && algoliaRecommenderProducts[kind.entities][recommenderId],
  );

  useEffect(() => {
    if (ask) dispatch(ask({ filters, limit, threshold, objectID, recommenderId }));
  }, [dispatch, ask, filters, limit, threshold, objectID, recommenderId]);

  return { products: products ?? NONE, isPending: Boolean(ask) && !products };
}
