import { createAction } from '@reduxjs/toolkit';
import { selectIsEmployee } from '@/api/account/selectors';
import { selectPopularFiltersEnabled } from '@/core/remote-config/selectors';
import { type OperationTools, operation } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { selectCategoryDetail } from '../categories/selectors';
import { AlgoliaSearchApi } from '../query/api';
import { SORT_RULE_ATTRIBUTE } from '../query/attributes';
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
}

/** A search with all that it asks for. */
export interface AskedSearch extends SearchParams {
  sortBy: string;
}

/** Sent as a search starts, so that a further change can build on it. */
export const searchAsked = createAction<AskedSearch>('searchProducts/searchAsked');

const NO_PARAMS: SearchParams = { facetFilters: [], numericFilters: [], page: 0, query: '' };

/** What a change starts from: a search still without an answer, or else what the last one applied. */
function currentSearch({ searchProducts }: RootState): AskedSearch {
  const { asked, params = NO_PARAMS, currentSortByOption } = searchProducts;
  return asked ?? { ...params, sortBy: currentSortByOption };
}

const search = (asked: AskedSearch, state: RootState) =>
  AlgoliaSearchApi.getAlgoliaProducts({
    ...asked,
    isEmployee: selectIsEmployee(state),
    popularFiltersEnabled: selectPopularFiltersEnabled(state),
  });

function startSearch(asked: AskedSearch, { dispatch, getState }: OperationTools) {
  dispatch(searchAsked(asked));
  return search(asked, getState());
}

const sortRuleOf = ({ attributes }: ProductSearch): string | undefined =>
  attributes?.find(({ attributeName }) => attributeName === SORT_RULE_ATTRIBUTE)?.attributeValue;

/** A new search. Without filters of its own it has none. */
export const getAlgoliaProducts = operation(
  'getAlgoliaProducts',
  (request: ProductSearch, store) => {
    const state = store.getState();
    const sortRule = sortRuleOf(request);
    const { page = 0, query = '', sortBy = currentSearch(state).sortBy } = request;
    const category = selectCategoryDetail(state, request.category?.trim());
    const filters = toFacetFilters({ ...request, category });
    const sort = sortRule ? getIndexForSortRule(sortRule) : sortBy;
    return startSearch({ ...filters, page, query, sortBy: sort }, store);
  },
  { shared: true },
);

/** Switches one value of an attribute on or off: "brand:Nike". */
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
    const { facetFilters, query } = currentSearch(getState());
    const category = facetFilters.filter(([first = '']) => first.includes('categoryHierarchy'));
    dispatch(getAlgoliaProducts({ facetFilters: category, page: 0, query }));
    return {};
  },
);

/** Runs a search that has failed once more. */
export const retryAlgoliaSearch = operation(
  'retryAlgoliaSearch',
  async (_, { dispatch, getState }) => {
    const { asked } = getState().searchProducts;
    if (asked) dispatch(getAlgoliaProducts(asked));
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
  (_, { getState }) => {
    const state = getState();
    const current = currentSearch(state);
    return search({ ...current, page: current.page + 1 }, state);
  },
  {
    shared: true,
    condition: (_, { getState }) => {
      const { isPending, isPaginating, productIds } = getState().searchProducts;
      return !isPending && !isPaginating && productIds.length > 0;
    },
  },
);
