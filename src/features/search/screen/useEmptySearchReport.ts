/*
 * Remembers in component state that a report is due, and lets an effect send it once the search is
 * no longer pending.
 */
import { useEffect, useState } from 'react';
import { selectAlgoliaSearchResults } from '../state/cards';
import { useSearchSelector } from '../state/OwnSearch';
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
  // State rather than a ref, because setting it has to cause a render that runs the effect.
  const [isReportDue, setIsReportDue] = useState(false);
  const isPending = useSearchSelector(selectIsPendingSearchResults);
  const query = useSearchSelector(selectAlgoliaSearchQuery);
  // A failed search has no products either, but it doesn't count as empty.
  const isEmpty = useSearchSelector(
    (state, id) =>
      selectAlgoliaSearchResults(state, id).length === 0 && selectSearchError(state, id) === null,
  );

  useEffect(() => {
    if (!isReportDue || isPending) return;
    // Cleared even if there is nothing to report, so one submission leads to at most one event and
    // later searches aren't reported by mistake.
    setIsReportDue(false);
    if (query && isEmpty) emptySearchAnalyticsEvent(query);
  }, [isReportDue, isPending, query, isEmpty]);

  return () => setIsReportDue(true);
}
