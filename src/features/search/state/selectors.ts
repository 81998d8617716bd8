import type { RootState } from '@/core/store/state';
import { DEFAULT_FILTERS } from '../query/facetFilters';
import { currentOf, type Search } from './search';

/**
 * The search with this id, or else the current one. A screen that is just opening has no search of
 * its own yet.
 */
export const selectSearch = ({ searchProducts }: RootState, id = searchProducts.currentId) =>
  searchProducts.searches[id] ?? currentOf(searchProducts);

/** Creates a selector that reads a search by its id, or the current one if there is no id. */
export const ofSearch =
  <Value>(read: (search: Search) => Value) =>
  (state: RootState, id?: string): Value =>
    read(selectSearch(state, id));

export const selectIsPendingSearchResults = ofSearch(({ isPending }) => isPending);
export const selectIsPaginatingSearchResults = ofSearch(({ isPaginating }) => isPaginating);
export const selectAlgoliaSearchQuery = ofSearch(({ query }) => query);
/** The text in the search field. */
export const selectSearchText = ofSearch(({ typed, query }) => typed ?? query);
export const selectAlgoliaCurrentSortByOption = ofSearch((search) => search.currentSortByOption);
export const selectAlgoliaCurrentPaginationPage = ofSearch(({ currentPage }) => currentPage);
export const selectAlgoliaTotalNumberOfSearchPages = ofSearch(
  (search) => search.totalNumberOfPages,
);
export const selectAlgoliaTotalNumberOfHits = ofSearch((search) => search.totalNumberOfHits);
/** Whether any search has had a response. */
export const selectHasSearchAnswer = ofSearch(({ params }) => params !== undefined);
export const selectSearchError = ofSearch(({ error }) => error);
export const selectAlgoliaSuggestedTerms = ofSearch(({ suggestedTerms }) => suggestedTerms);
export const selectAlgoliaPopularFilters = ofSearch(({ popularFilters }) => popularFilters);

export const selectHasBarcodeScanError = ({ searchProducts }: RootState) =>
  searchProducts.hasBarcodeScanError;

export const selectDefaultFiltersString = () => DEFAULT_FILTERS;
