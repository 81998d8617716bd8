import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import Fuse from 'fuse.js';
import type { RootState } from '@/core/store/state';
import { type PriceRange, priceRangeConditions } from '../query/priceConditions';
import { selectAppliedFacetFilterKeys } from './appliedFilters';
import { FacetAttributeWhitelist } from './filterAttributes';
import { ofSearch, selectAlgoliaTotalNumberOfHits } from './selectors';

/** A value of an attribute in the filter drawer. */
export interface FilterValue {
  label: string;
  count: number;
  isRefined: boolean;
}

const selectFacets = ofSearch(({ facets }) => facets);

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

export const selectAlgoliaPriceNumericFilter = (_: RootState, range: PriceRange) =>
  priceRangeConditionsOf(range);

const priceRangeConditionsOf = weakMapMemoize(priceRangeConditions);
