/*
 * Decides which popular filters a product list offers by comparing them with the applied entries,
 * which are strings of the form attribute:value. The memoized selector at the end recomputes its
 * result only when one of its three inputs changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import type { PopularFilter } from '../query/models';
import { selectAppliedEntries } from '../state/appliedFilters';
import { selectAlgoliaPopularFilters } from '../state/selectors';

export const selectCurrentFiltersContainProductType = (state: RootState, id?: string): boolean =>
  selectAppliedEntries(state, id).some((entry) => entry.includes('productType'));

/**
 * Must give the same form as the applied entries, since they are compared as whole strings: brand
 * and Tarnfell give "brand:Tarnfell".
 */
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
