import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { retryAlgoliaSearch } from '../state/operations';
import { returnToSearch, type SearchProductsState } from '../state/slice';

/**
 * There is one search for the whole app, and a scanned code or a further list replaces it. A list
 * that the shopper comes back to puts its own back in place.
 */
export function useOwnSearch(): void {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const left = useRef<SearchProductsState>(null);

  useFocusEffect(
    // The hook runs its effect anew for each new function.
    useCallback(() => {
      const current = () => store.getState().searchProducts;
      const own = left.current;
      if (own && own.searchId !== current().searchId) {
        dispatch(returnToSearch(own));
        if (own.isPending) dispatch(retryAlgoliaSearch());
      }
      return () => {
        left.current = current();
      };
    }, [store, dispatch]),
  );
}
