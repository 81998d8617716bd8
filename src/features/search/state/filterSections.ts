import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import Fuse from 'fuse.js';
import type { RootState } from '@/core/store/state';
import { selectCategoryDetail } from '../categories/selectors';
import { ON_SALE_ENTRY, splitEntry } from '../query/facetFilters';
import type { PopularFilter } from '../query/models';
import { type PriceRange, priceRangeConditions } from '../query/priceConditions';
import { FacetAttributeWhitelist } from './filterAttributes';
import type { Search } from './search';
import {
  ofSearch,
  selectAlgoliaPopularFilters,
  selectAlgoliaTotalNumberOfHits,
  selectSearch,
} from './selectors';

/** A value of an attribute in the filter drawer. */
export interface FilterValue {
  label: string;
  count: number;
  isRefined: boolean;
}

const selectFacets = ofSearch(({ facets }) => facets);

/**
 * Uses the filters of a pending search, so that choices are visible at once and the next one builds
 * on them.
 */
const filtersOf = ({ asked, params }: Search) => asked ?? params;

const selectFacetFilters = ofSearch((search) => filtersOf(search)?.facetFilters);
const selectAppliedConditions = ofSearch((search) => filtersOf(search)?.numericFilters);

const selectAppliedEntries = createSelector(
  selectFacetFilters,
  (groups): string[] => groups?.flat() ?? [],
);

/** An attribute gets a section if its values apply to at least this share of the products. */
const LEAST_SHARE = 0.05;

export const selectAlgoliaAttributeKeys = createSelector(
  selectFacets,
  selectAlgoliaTotalNumberOfHits,
  (facets, hits): string[] =>
    FacetAttributeWhitelist.filter((key) => {
      const counts = Object.values(facets?.[key] ?? {});
      const sum = counts.reduce((total, count) => total + count, 0);
      return counts.length > 0 && sum >= Math.floor(hits) * LEAST_SHARE;
    }),
);

/** The applied values of each attribute, in lower case. */
export const selectAppliedFacetFilterKeys = createSelector(selectAppliedEntries, (entries) => {
  const applied: Record<string, Record<string, true>> = {};
  for (const [key, value] of entries.map(splitEntry)) {
    if (key && value) applied[key] = { ...applied[key], [value.toLowerCase()]: true };
  }
  return applied;
});

/**
 * Creates a selector for the values of one attribute. It is memoized, so each section needs its
 * own.
 */
export const createSelectAlgoliaFilterSection = () =>
  createSelector(
    (state: RootState, attribute: string, id?: string) => selectFacets(state, id)?.[attribute],
    (state: RootState, attribute: string, id?: string) =>
      selectAppliedFacetFilterKeys(state, id)[attribute],
    (counts = {}, applied = {}): FilterValue[] =>
      Object.entries(counts).map(([label, count]) => ({
        label,
        count,
        isRefined: applied[label.toLowerCase()] === true,
      })),
  );

const fuseOf = weakMapMemoize(
  (values: FilterValue[]) => new Fuse(values, { keys: ['label'], threshold: 0.2 }),
);

/** To search the values of a section. */
export const selectAlgoliaRefinementsFuseList = (_: RootState, values: FilterValue[]) =>
  fuseOf(values);

export const selectTransformAlgoliaFuseList = createSelector(
  (_: RootState, { fuseList }: { fuseList: Fuse<FilterValue>; searchValue: string }) => fuseList,
  (_: RootState, { searchValue }: { fuseList: Fuse<FilterValue>; searchValue: string }) =>
    searchValue,
  (fuseList, searchValue): FilterValue[] => fuseList.search(searchValue).map(({ item }) => item),
);

/** The name of the category that limits the search. Empty at the top level, such as for "All". */
export function selectSearchedCategory(state: RootState, id?: string): string {
  const entry =
    selectCategoryDetail(state, selectSearch(state, id).asked?.category) ??
    selectAppliedEntries(state, id).find((applied) => applied.startsWith('categoryHierarchy'));
  const name =
    splitEntry(entry ?? '')[1]
      .split(' > ')
      .at(-1) ?? '';
  return name === 'All' ? '' : name;
}

const NOT_COUNTED = ['categoryHierarchy', 'storeAvailability'];

/** The number on the filter button. A price range counts as one filter. */
export const selectAppliedFilterCount = createSelector(
  selectAppliedEntries,
  selectAppliedConditions,
  (entries, conditions): number =>
    entries.filter((entry) => !NOT_COUNTED.some((key) => entry.includes(key))).length +
    (conditions?.length ? 1 : 0),
);

export const selectAlgoliaFilterIsRefined = (
  state: RootState,
  entry: string,
  id?: string,
): boolean => selectAppliedEntries(state, id).includes(entry);

export const selectHasOnSaleApplied = (state: RootState, id?: string): boolean =>
  selectAlgoliaFilterIsRefined(state, ON_SALE_ENTRY, id);

export const selectCurrentFiltersContainProductType = (state: RootState, id?: string): boolean =>
  selectAppliedEntries(state, id).some((entry) => entry.includes('productType'));

export const entryOf = ({ attributeName, attributeValue }: PopularFilter) =>
  `${attributeName}:${attributeValue}`;

/** With a product type selected, only shows applied filters and those for the search text. */
export const selectShownPopularFilters = createSelector(
  selectAlgoliaPopularFilters,
  selectCurrentFiltersContainProductType,
  selectAppliedEntries,
  (filters, hasProductType, applied): PopularFilter[] =>
    hasProductType
      ? filters.filter((filter) => filter.type === 'query' || applied.includes(entryOf(filter)))
      : filters,
);

export const selectAlgoliaPriceNumericFilter = (_: RootState, range: PriceRange) =>
  priceRangeConditionsOf(range);

const priceRangeConditionsOf = weakMapMemoize(priceRangeConditions);

export const selectNumericFilterIsRefined = (
  state: RootState,
  condition?: string,
  id?: string,
): boolean =>
  condition !== undefined && (selectAppliedConditions(state, id)?.includes(condition) ?? false);
