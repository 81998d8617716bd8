/*
 * Keeps the chosen sort and filter in component state and derives from them the two lists for the
 * grid, one plain and one with headings. Sorting comes first and the filter works on its result,
 * so headings left without items can be removed last.
 */
import { useState } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import type { RegistryItemModel } from '../../models';
import {
  asEntry,
  type RegistrySortValue,
  selectGroupedRegistryItems,
  selectSortedRegistryItems,
} from '../selectors';
import { filterGroups, filterItems, RegistryFilterValue } from './filter';
import type { SortChoice } from './RegistrySort';

interface RegistryItems {
  registryId: string;
  /** The most wanted items come first. */
  items: RegistryItemModel[];
}

function useRegistryItemSort({ registryId, items }: RegistryItems) {
  // Undefined until a sort is chosen.
  const [currentSort, setCurrentSort] = useState<RegistrySortValue>();
  const sorting = { registryId, sortValue: currentSort };
  const sorted = useParametricSelector(selectSortedRegistryItems, sorting);
  const grouped = useParametricSelector(selectGroupedRegistryItems, sorting);
  // Without a sort, the selectors would give the order of the owner's list, so the given items are
  // used to keep the most wanted first.
  return {
    displayItems: currentSort ? sorted : items,
    groupedDisplayItems: currentSort ? grouped : items.map(asEntry),
    currentSort,
    // The empty choice becomes undefined, which stands for no sort in the state and in the
    // selectors.
    handleSortChange: (value: SortChoice) => setCurrentSort(value || undefined),
  };
}

/** Sorts and filters the items while the page is open. */
export function useRegistryItemSortAndFilter(registry: RegistryItems) {
  const [currentFilter, handleFilterChange] = useState<RegistryFilterValue>(
    RegistryFilterValue.ALL,
  );
  const { displayItems, groupedDisplayItems, ...sort } = useRegistryItemSort(registry);
  return {
    ...sort,
    displayItems: filterItems(displayItems, currentFilter),
    groupedDisplayItems: filterGroups(groupedDisplayItems, currentFilter),
    currentFilter,
    handleFilterChange,
  };
}
