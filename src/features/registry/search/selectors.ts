import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { type RegistrantNames, searchOf } from './names';

/** Whether these names are being looked for. A search that the shopper has left may still run. */
export const selectIsSearching = ({ registry }: RootState, names?: RegistrantNames): boolean =>
  names !== undefined && registry.isPendingSearch.includes(searchOf(names));

/** Whether the last search has been answered, and for the shopper who is here now. */
export const selectHasSearchAnswer = ({ registry }: RootState): boolean =>
  registry.searchMetadata !== null && !registry.error.searchRegistries;

/** The server's own words for a search that has failed, if it gave any. */
export const selectSearchRefusal = ({ registry }: RootState): string | undefined =>
  registry.error.searchRegistries?.messageFromData;

/** The registries that the last search has found, in their order. */
export const selectSearchResults = createSelector(
  ({ registry }: RootState) => registry.searchResultIds,
  ({ registry }: RootState) => registry.searchResults,
  (ids, results) => ids.map((id) => own(results, id)).filter((one) => one !== undefined),
);
