import { createAction } from '@reduxjs/toolkit';
import { selectIsEmployee } from '@/api/account/selectors';
import type { ServiceResult } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { selectPopularFiltersEnabled } from '@/core/remote-config/selectors';
import { type OperationTools, operation } from '@/core/store/operation';
import { isOlder } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { getCategoryDetails } from '../categories/operations';
import { selectCategoryDetail, selectHasCategoryDetails } from '../categories/selectors';
import type { ProductSearchAnswer } from '../query/answer';
import { AlgoliaSearchApi } from '../query/api';
import { SORT_RULE_ATTRIBUTE } from '../query/attributes';
import { searchError } from '../query/client';
import { _toggleFacetFilter, type FilterInput, toFacetFilters } from '../query/facetFilters';
import type { AlgoliaSearchModel } from '../query/models';
import { _toggleNumericFilter, type PriceConditions } from '../query/priceConditions';
import type { SearchParams } from '../query/searchParams';
import { getIndexForSortRule } from '../query/sorting';
import { applyPriceFilterEvent } from './events';
import { NO_SEARCH, type SearchRequest } from './search';
import { selectSearch } from './selectors';

export interface ProductSearch extends FilterInput {
  page?: number;
  query?: string;
  /** The name of an index. By default, the sort order doesn't change. */
  sortBy?: string;
  /** The id of the search to continue. By default, a new search starts. */
  searchId?: string;
}

/** Dispatched when a search starts, so that further changes can build on it. */
export const searchRequested = createAction<SearchRequest>('searchProducts/searchRequested');

const NO_PARAMS: SearchParams = { facetFilters: [], numericFilters: [], page: 0, query: '' };

/** The request to base a change on: the unfinished one, or else the last one with a response. */
function currentRequest(state: RootState): SearchRequest & { searchId: string } {
  const { unfinishedRequest, params = NO_PARAMS, currentSortByOption } = selectSearch(state);
  const searchId = state.searchProducts.currentId;
  return { ...(unfinishedRequest ?? { ...params, sortBy: currentSortByOption }), searchId };
}

/** The key that stands for all products instead of a category. */
const WHOLE_CATALOGUE = 'all';

/**
 * The category filter of a search. If a search consists only of an unknown category, returns a
 * filter that matches nothing, because the search would otherwise find all products.
 */
function categoryFilterOf(state: RootState, { category, ...search }: SearchRequest) {
  const key = category?.trim();
  const isAlone = !search.query && !search.facetFilters.length && !search.numericFilters.length;
  const known = selectCategoryDetail(state, key);
  if (known || !key || key.toLowerCase() === WHOLE_CATALOGUE || !isAlone) return known;
  return `categoryHierarchy.categories1:${key}`;
}

/** Sends a search. If it needs the categories and they aren't loaded yet, loads them first. */
async function sendSearch(
  request: SearchRequest,
  { dispatch, getState }: OperationTools,
): Promise<ServiceResult<ProductSearchAnswer>> {
  const { category, ...parameters } = request;
  if (category && !selectHasCategoryDetails(getState())) {
    const details = await dispatch(getCategoryDetails());
    if (getCategoryDetails.rejected.match(details)) {
      return { error: searchError(details.payload) };
    }
  }
  const state = getState();
  return AlgoliaSearchApi.getAlgoliaProducts({
    ...parameters,
    ...toFacetFilters({ ...parameters, category: categoryFilterOf(state, request) }),
    isEmployee: selectIsEmployee(state),
    popularFiltersEnabled: selectPopularFiltersEnabled(state),
  });
}

function startSearch(request: SearchRequest, store: OperationTools) {
  store.dispatch(searchRequested(request));
  return sendSearch(request, store);
}

const sortRuleOf = ({ attributes }: ProductSearch): string | undefined =>
  attributes?.find(({ attributeName }) => attributeName === SORT_RULE_ATTRIBUTE)?.attributeValue;

/** Searches for products. Only the filters in the request apply. */
export const getAlgoliaProducts = operation(
  'getAlgoliaProducts',
  (request: ProductSearch, store) => {
    const sortRule = sortRuleOf(request);
    const {
      category,
      page = 0,
      query = '',
      sortBy = currentRequest(store.getState()).sortBy,
      ...input
    } = request;
    const sort = sortRule ? getIndexForSortRule(sortRule) : sortBy;
    return startSearch({ ...toFacetFilters(input), category, page, query, sortBy: sort }, store);
  },
  { shared: true },
);

/** Adds or removes a filter such as "brand:Tarnfell". */
export const filterAlgoliaResults = operation(
  'filterAlgoliaResults',
  async (entry: string, { dispatch, getState }) => {
    const current = currentRequest(getState());
    const facetFilters = _toggleFacetFilter(current.facetFilters, entry);
    dispatch(getAlgoliaProducts({ ...current, facetFilters, page: 0 }));
    return {};
  },
);

export const filterAlgoliaResultsWithNumericFilter = operation(
  'filterAlgoliaResultsWithNumericFilter',
  async (
    { numericFilter, isCustomRange }: { numericFilter: PriceConditions; isCustomRange: boolean },
    { dispatch, getState },
  ) => {
    const current = currentRequest(getState());
    const numericFilters = isCustomRange
      ? numericFilter
      : _toggleNumericFilter(current.numericFilters, numericFilter);
    applyPriceFilterEvent(numericFilters);
    dispatch(getAlgoliaProducts({ ...current, numericFilters, page: 0 }));
    return {};
  },
);

/** Returns to the filters with which the screen opened. */
export const resetAlgoliaSearch = operation(
  'resetAlgoliaSearch',
  async (_, { dispatch, getState }) => {
    const { openedWith = NO_PARAMS } = selectSearch(getState());
    const { searchId, sortBy } = currentRequest(getState());
    dispatch(getAlgoliaProducts({ ...openedWith, page: 0, searchId, sortBy }));
    return {};
  },
);

/** Repeats a failed search. */
export const retryAlgoliaSearch = operation(
  'retryAlgoliaSearch',
  async (_, { dispatch, getState }) => {
    const state = getState();
    if (selectSearch(state).unfinishedRequest) dispatch(getAlgoliaProducts(currentRequest(state)));
    return {};
  },
);

/** Changes the sort order of the current search. `sortBy` is the name of an index. */
export const sortByAlgoliaProducts = operation(
  'sortByAlgoliaProducts',
  (sortBy: string, store) =>
    startSearch({ ...currentRequest(store.getState()), page: 0, sortBy }, store),
  { shared: true },
);

interface Refresh {
  searchId: string;
  /** In milliseconds since 1970. Newer results aren't loaded again. */
  since: number;
}

/** Loads all pages of an open list again, so that its prices are up to date. */
export const refreshAlgoliaProducts = operation(
  'refreshAlgoliaProducts',
  async ({ searchId }: Refresh, store) => {
    const search = () => own(store.getState().searchProducts.searches, searchId) ?? NO_SEARCH;
    const { params = NO_PARAMS, currentSortByOption: sortBy } = search();
    const pages: AlgoliaSearchModel[] = [];
    // The shopper may load another page meanwhile.
    while (pages.length <= search().currentPage) {
      const { data, error } = await sendSearch({ ...params, sortBy, page: pages.length }, store);
      if (!data) return { error };
      pages.push(data.products);
    }
    return { data: pages };
  },
  {
    shared: true,
    condition({ searchId, since }, { getState }) {
      const search = own(getState().searchProducts.searches, searchId);
      if (!search?.params || search.unfinishedRequest) return false;
      return isOlder(search.startedAt, since);
    },
  },
);

/** Loads the next page of the current search. Ignored while a page is loading. */
export const paginateAlgoliaProducts = operation(
  'paginateAlgoliaProducts',
  (_, store) => {
    const current = currentRequest(store.getState());
    return sendSearch({ ...current, page: current.page + 1 }, store);
  },
  {
    shared: true,
    condition: (_, { getState }) => {
      const { isPending, isPaginating, productIds } = selectSearch(getState());
      return !isPending && !isPaginating && productIds.length > 0;
    },
  },
);
