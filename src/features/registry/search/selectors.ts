import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { type RegistrantNames, searchOf } from './names';

/**
 * Whether these names are being searched. Searches that the shopper has left may also be pending.
 */
export const selectIsSearching = ({ registry }: RootState, names?: RegistrantNames): boolean =>
  names !== undefined && registry.isPendingSearch.includes(searchOf(names));

/** Whether the last search succeeded and belongs to the current shopper. */
export const selectHasSearchAnswer = ({ registry }: RootState): boolean =>
  registry.searchMetadata !== null && !registry.error.searchRegistries;

/** The server's message for a failed search, if it sent one. */
export const selectSearchRefusal = ({ registry }: RootState): string | undefined =>
  registry.error.searchRegistries?.messageFromData;

/** The results of the last search, in their order. */
export const selectSearchResults = createSelector(
  ({ registry }: RootState) => registry.searchResultIds,
  ({ registry }: RootState) => registry.searchResults,
  (ids, results) => ids.map((id) => own(results, id)).filter((one) => one !== undefined),
);
