import { createAction } from '@reduxjs/toolkit';
import { selectIsEmployee } from '@/api/account/selectors';
import type { ServiceResult } from '@/core/errors/requestError';
import { selectPopularFiltersEnabled } from '@/core/remote-config/selectors';
import { type OperationTools, operation } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { getCategoryDetails } from '../categories/operations';
import { selectCategoryDetail, selectHasCategoryDetails } from '../categories/selectors';
import type { ProductSearchAnswer } from '../query/answer';
import { AlgoliaSearchApi } from '../query/api';
import { SORT_RULE_ATTRIBUTE } from '../query/attributes';
import { searchError } from '../query/client';
import { _toggleFacetFilter, type FilterInput, toFacetFilters } from '../query/facetFilters';
import { _toggleNumericFilter, type PriceConditions } from '../query/priceConditions';
import type { SearchParams } from '../query/searchParams';
import { getIndexForSortRule } from '../query/sorting';
import { applyPriceFilterEvent } from './events';

export interface ProductSearch extends FilterInput {
  page?: number;
  query?: string;
  /** An index name; by default the current sort order stays. */
  sortBy?: string;
  /** The search that this one goes on with. By default it is a new one, for a screen of its own. */
  searchId?: string;
}

/** A search with all that it asks for. */
export interface AskedSearch extends SearchParams {
  sortBy: string;
  /** The key of a category, until its entry is among the filters that the last answer tells. */
  category?: string;
}

/** Sent as a search starts, so that a further change can build on it. */
export const searchAsked = createAction<AskedSearch>('searchProducts/searchAsked');

const NO_PARAMS: SearchParams = { facetFilters: [], numericFilters: [], page: 0, query: '' };

/** What a change starts from: a search still without an answer, or else what the last one applied. */
function currentSearch({ searchProducts }: RootState): AskedSearch & { searchId: string } {
  const { asked, params = NO_PARAMS, currentSortByOption, searchId } = searchProducts;
  return { ...(asked ?? { ...params, sortBy: currentSortByOption }), searchId };
}

/** Names the whole catalogue where others name a category. */
const WHOLE_CATALOGUE = 'all';

/**
 * The filter for the category of a search. A search for nothing but an unknown category gets a filter
 * that no product fits, or it would find the whole catalogue.
 */
function categoryFilterOf(state: RootState, { category, ...search }: AskedSearch) {
  const key = category?.trim();
  const isAlone = !search.query && !search.facetFilters.length && !search.numericFilters.length;
  const known = selectCategoryDetail(state, key);
  if (known || !key || key === WHOLE_CATALOGUE || !isAlone) return known;
  return `categoryHierarchy.categories1:${key}`;
}

/** Sends a search. If the categories have not been loaded, one that needs them loads them first. */
async function search(
  request: AskedSearch,
  { dispatch, getState }: OperationTools,
): Promise<ServiceResult<ProductSearchAnswer>> {
  const { category, ...asked } = request;
  if (category && !selectHasCategoryDetails(getState())) {
    const details = await dispatch(getCategoryDetails());
    if (getCategoryDetails.rejected.match(details)) {
      return { error: searchError(details.payload) };
    }
  }
  const state = getState();
  return AlgoliaSearchApi.getAlgoliaProducts({
    ...asked,
    ...toFacetFilters({ ...asked, category: categoryFilterOf(state, request) }),
    isEmployee: selectIsEmployee(state),
    popularFiltersEnabled: selectPopularFiltersEnabled(state),
  });
}

function startSearch(asked: AskedSearch, store: OperationTools) {
  store.dispatch(searchAsked(asked));
  return search(asked, store);
}

const sortRuleOf = ({ attributes }: ProductSearch): string | undefined =>
  attributes?.find(({ attributeName }) => attributeName === SORT_RULE_ATTRIBUTE)?.attributeValue;

/** A new search. Without filters of its own it has none. */
export const getAlgoliaProducts = operation(
  'getAlgoliaProducts',
  (request: ProductSearch, store) => {
    const sortRule = sortRuleOf(request);
    const {
      category,
      page = 0,
      query = '',
      sortBy = currentSearch(store.getState()).sortBy,
      ...input
    } = request;
    const sort = sortRule ? getIndexForSortRule(sortRule) : sortBy;
    return startSearch({ ...toFacetFilters(input), category, page, query, sortBy: sort }, store);
  },
  { shared: true },
);

/** Switches one value of an attribute on or off: "brand:Tarnfell". */
export const filterAlgoliaResults = operation(
  'filterAlgoliaResults',
  async (entry: string, { dispatch, getState }) => {
    const current = currentSearch(getState());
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
    const current = currentSearch(getState());
    const numericFilters = isCustomRange
      ? numericFilter
      : _toggleNumericFilter(current.numericFilters, numericFilter);
    applyPriceFilterEvent(numericFilters);
    dispatch(getAlgoliaProducts({ ...current, numericFilters, page: 0 }));
    return {};
  },
);

/** Only the category stays. */
export const resetAlgoliaSearch = operation(
  'resetAlgoliaSearch',
  async (_, { dispatch, getState }) => {
    const { category, facetFilters: applied, query, searchId } = currentSearch(getState());
    const facetFilters = applied.filter(([first = '']) => first.includes('categoryHierarchy'));
    dispatch(getAlgoliaProducts({ category, facetFilters, page: 0, query, searchId }));
    return {};
  },
);

/** Runs a search that has failed once more. */
export const retryAlgoliaSearch = operation(
  'retryAlgoliaSearch',
  async (_, { dispatch, getState }) => {
    const state = getState();
    if (state.searchProducts.asked) dispatch(getAlgoliaProducts(currentSearch(state)));
    return {};
  },
);

/** The current search in another order, named by its index. */
export const sortByAlgoliaProducts = operation(
  'sortByAlgoliaProducts',
  (sortBy: string, store) =>
    startSearch({ ...currentSearch(store.getState()), page: 0, sortBy }, store),
  { shared: true },
);

/** The next page of the list that is shown, once for each end of the list. */
export const paginateAlgoliaProducts = operation(
  'paginateAlgoliaProducts',
  (_, store) => {
    const current = currentSearch(store.getState());
    return search({ ...current, page: current.page + 1 }, store);
  },
  {
    shared: true,
    condition: (_, { getState }) => {
      const { isPending, isPaginating, productIds } = getState().searchProducts;
      return !isPending && !isPaginating && productIds.length > 0;
    },
  },
);
