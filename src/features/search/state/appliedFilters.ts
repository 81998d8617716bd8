import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import { selectCategoryDetail } from '../categories/selectors';
import { ON_SALE_ENTRY, splitEntry } from '../query/facetFilters';
import { latestRequestOf, type Search } from './search';
import { ofSearch, selectSearch } from './selectors';

const selectFacetFilters = ofSearch((search) => latestRequestOf(search)?.facetFilters);
const selectAppliedConditions = ofSearch((search) => latestRequestOf(search)?.numericFilters);

/** The applied filters in the form "<attribute>:<value>". */
export const selectAppliedEntries = createSelector(
  selectFacetFilters,
  (groups): string[] => groups?.flat() ?? [],
);

/** The applied values of each attribute, in lower case. */
export const selectAppliedFacetFilterKeys = createSelector(selectAppliedEntries, (entries) => {
  const applied: Record<string, Record<string, true>> = {};
  for (const [key, value] of entries.map(splitEntry)) {
    if (key && value) applied[key] = { ...applied[key], [value.toLowerCase()]: true };
  }
  return applied;
});

/** The name of the category that limits the search. Empty at the top level, such as for "All". */
export function selectSearchedCategory(state: RootState, id?: string): string {
  const entry =
    selectCategoryDetail(state, selectSearch(state, id).unfinishedRequest?.category) ??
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

/** All filters except for the category, which can't be changed on the list. */
const choicesIn = (request: Search['openedWith']): string[] =>
  [...(request?.facetFilters.flat() ?? []), ...(request?.numericFilters ?? [])].filter(
    (entry) => !entry.startsWith('categoryHierarchy'),
  );

/** Whether the filters differ from those with which the screen opened. */
export const selectHasChangedFilters = ofSearch((search): boolean => {
  const before = choicesIn(search.openedWith);
  const now = choicesIn(latestRequestOf(search));
  return now.length !== before.length || now.some((entry) => !before.includes(entry));
});

export const selectAlgoliaFilterIsRefined = (
  state: RootState,
  entry: string,
  id?: string,
): boolean => selectAppliedEntries(state, id).includes(entry);

export const selectHasOnSaleApplied = (state: RootState, id?: string): boolean =>
  selectAlgoliaFilterIsRefined(state, ON_SALE_ENTRY, id);

export const selectNumericFilterIsRefined = (
  state: RootState,
  condition?: string,
  id?: string,
): boolean =>
  condition !== undefined && (selectAppliedConditions(state, id)?.includes(condition) ?? false);
