import type { RootState } from '@/core/store/state';
import { DEFAULT_FILTERS } from '../query/facetFilters';

const search = (state: RootState) => state.searchProducts;

export const selectIsPendingSearchResults = (state: RootState) => search(state).isPending;
export const selectIsPaginatingSearchResults = (state: RootState) => search(state).isPaginating;
export const selectHasBarcodeScanError = (state: RootState) => search(state).hasBarcodeScanError;
export const selectAlgoliaSearchQuery = (state: RootState) => search(state).query;
/** The text in the search field. */
export const selectSearchText = (state: RootState) => search(state).typed ?? search(state).query;
export const selectAlgoliaCurrentSortByOption = (state: RootState) =>
  search(state).currentSortByOption;
export const selectAlgoliaCurrentPaginationPage = (state: RootState) => search(state).currentPage;
export const selectAlgoliaTotalNumberOfSearchPages = (state: RootState) =>
  search(state).totalNumberOfPages;
export const selectAlgoliaTotalNumberOfHits = (state: RootState) => search(state).totalNumberOfHits;
/** Whether any search has had a response. */
export const selectHasSearchAnswer = (state: RootState) => search(state).params !== undefined;
export const selectSearchError = (state: RootState) => search(state).error;
export const selectAlgoliaSuggestedTerms = (state: RootState) => search(state).suggestedTerms;
export const selectAlgoliaPopularFilters = (state: RootState) => search(state).popularFilters;

export const selectDefaultFiltersString = () => DEFAULT_FILTERS;
