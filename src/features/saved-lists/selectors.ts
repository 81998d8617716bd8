import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';

/** Empty for a shopper without a list. */
export const selectFirstSavedListId = ({ savedList }: RootState): string =>
  savedList.savedListIds[0] ?? '';

/** The items of a list, the last one saved first. */
export const selectItemsOfSavedList = createSelector(
  ({ savedList }: RootState, savedListId: string) => own(savedList.savedListItemIds, savedListId),
  ({ savedList }: RootState) => savedList.savedListItems,
  (itemIds = [], items) =>
    itemIds
      .map((id) => items[id])
      .filter((item) => item !== undefined)
      .reverse(),
);

/** Whether the variant is in a list. */
export const selectIsSaved = ({ savedList }: RootState, sku: string): boolean =>
  sku !== '' && Object.values(savedList.savedListItems).some((item) => item.sku === sku);
