import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectAlgoliaSearchResults } from '../state/cards';
import {
  selectAlgoliaSearchQuery,
  selectIsPendingSearchResults,
  selectSearchError,
} from '../state/selectors';
import { emptySearchAnalyticsEvent } from './events';

/**
 * Returns a function that reports the current search to analytics if it finds nothing. It waits for
 * the response.
 */
export function useEmptySearchReport(): () => void {
  const [isAsked, setIsAsked] = useState(false);
  const isPending = useAppSelector(selectIsPendingSearchResults);
  const query = useAppSelector(selectAlgoliaSearchQuery);
  const isEmpty = useAppSelector(
    (state) => selectAlgoliaSearchResults(state).length === 0 && selectSearchError(state) === null,
  );

  useEffect(() => {
    if (!isAsked || isPending) return;
    setIsAsked(false);
    if (query && isEmpty) emptySearchAnalyticsEvent(query);
  }, [isAsked, isPending, query, isEmpty]);

  return () => setIsAsked(true);
}
