/*
 * Loads products by id into local state instead of the store and returns them as cards. The effect
 * compares `ids` by identity, so a new array with the same ids sends another request.
 */
import { useEffect, useState } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import type { ProductSearchRecord } from '../query/models';
import { selectProductCards } from '../state/cards';
import { AlgoliaRecommenderApi } from './api';
import { NO_RECORDS, type Suggestions } from './useRecommender';

/** Products that an editor has selected, in the given order. */
export function useProductsByIds(ids: string[]): Suggestions {
  const [records, setRecords] = useState<ProductSearchRecord[]>();

  useEffect(() => {
    let isCurrent = true;
    AlgoliaRecommenderApi.getAlgoliaProductsByIds(ids).then(({ data }) => {
      // Without data, the held products stay. The `[]` default still ends the pending state after
      // a failed first request.
      if (isCurrent) setRecords((held = []) => data?.results ?? held);
    });
    return () => {
      // Keeps a late response for earlier ids from overwriting newer products.
      isCurrent = false;
    };
  }, [ids]);

  return {
    products: useParametricSelector(selectProductCards, records ?? NO_RECORDS),
    isPending: ids.length > 0 && !records,
  };
}
