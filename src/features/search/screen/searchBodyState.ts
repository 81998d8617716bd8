/*
 * Chooses what to show from the pending flag, the number of hits and the query. The checks run in
 * order and the first match wins, so a running search hides any earlier result.
 */
import { createSelector } from '@reduxjs/toolkit';
import {
  selectAlgoliaSearchQuery,
  selectAlgoliaTotalNumberOfHits,
  selectIsPendingSearchResults,
} from '../state/selectors';

export const SearchBodyStateEnum = {
  LOADING: 'loading',
  EMPTY: 'empty',
  QUERY_LENGTH: 'queryLength',
  NO_RESULTS: 'noResults',
  RESULTS: 'results',
} as const;
export type SearchBodyStateEnum = (typeof SearchBodyStateEnum)[keyof typeof SearchBodyStateEnum];

const SHORTEST_QUERY = 3;

/** What the search screen shows below the search bar. */
export const selectSearchBodyState = createSelector(
  selectIsPendingSearchResults,
  selectAlgoliaTotalNumberOfHits,
  selectAlgoliaSearchQuery,
  (isPending, hits, query): SearchBodyStateEnum => {
    if (isPending) return SearchBodyStateEnum.LOADING;
    if (hits <= 0 && !query) return SearchBodyStateEnum.EMPTY;
    // Must follow the check for an empty query, which is also too short and would otherwise ask
    // for more characters. With "ab" the result is QUERY_LENGTH, whatever the number of hits.
    if (query.length < SHORTEST_QUERY) return SearchBodyStateEnum.QUERY_LENGTH;
    return hits > 0 ? SearchBodyStateEnum.RESULTS : SearchBodyStateEnum.NO_RESULTS;
  },
);
