import { createSelector } from '@reduxjs/toolkit';
import { selectUserPayloadInfo } from '@/api/account/selectors';
import { HttpStatusCodes } from '@/api/http/status';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { ProductSet } from '@/features/cart/requests';
import type { SavedListModel } from './models';

// Lists
export const selectSavedListlistIds = ({ savedList }: RootState): string[] =>
  savedList.savedListIds;

/** Empty if the shopper has no list. */
export const selectFirstSavedListId = ({ savedList }: RootState): string =>
  savedList.savedListIds[0] ?? '';

export const selectSavedList = (
  { savedList }: RootState,
  savedListId: string,
): SavedListModel | undefined => own(savedList.savedLists, savedListId);

export const selectSavedListName = (state: RootState, savedListId: string): string =>
  selectSavedList(state, savedListId)?.name ?? '[name not found]';

/** The owner of a new list. */
export const selectRegistrant = createSelector(
  selectUserPayloadInfo,
  ({ emailAddress, firstName, lastName }) => ({
    email: emailAddress ?? '',
    firstName: firstName ?? '',
    lastName: lastName ?? '',
  }),
);

// Items
/** The items of a list, starting with the one that was saved last. A list can have an id twice. */
export const selectItemsOfSavedList = createSelector(
  ({ savedList }: RootState, savedListId: string) => own(savedList.savedListItemIds, savedListId),
  ({ savedList }: RootState) => savedList.savedListItems,
  (itemIds = [], items) =>
    [...new Set([...itemIds].reverse())]
      .map((id) => items[id])
      .filter((item) => item !== undefined),
);

export const selectIsItemInSpecificSavedList = (
  state: RootState,
  { savedListId, productId }: { savedListId: string; productId: string },
): boolean => selectItemsOfSavedList(state, savedListId).some(({ sku }) => sku === productId);

/** Whether any of the loaded lists contains the product. */
export const selectIsSavedInSavedList = (state: RootState, productId: string): boolean =>
  selectSavedListlistIds(state).some((savedListId) =>
    selectIsItemInSpecificSavedList(state, { savedListId, productId }),
  );

/** One of each of these saved items, except those that aren't loaded or no longer exist. */
export const selectProductsForCartFromSavedList = (
  { savedList }: RootState,
  itemIds: string[],
): ProductSet['items'] =>
  itemIds.flatMap((id) => {
    const item = own(savedList.savedListItems, id);
    return item ? { productId: item.sku, quantity: 1, giftCardInfo: null } : [];
  });

/** The lists whose stored items may be outdated. */
export const selectListsToLoad = (state: RootState): string[] =>
  selectSavedListlistIds(state).filter((id) => {
    const list = selectSavedList(state, id);
    const error = own(state.savedList.savedListItemsErrors, id);
    // Lists that the service didn't find aren't requested again.
    const isMissing = error?.status === HttpStatusCodes.NOT_FOUND;
    if (!list || isMissing || selectIsPendingSavedListId(state, id)) return false;
    const known = own(state.savedList.savedListItemIds, id) ?? [];
    return (
      Boolean(error) ||
      list.itemCount !== known.length ||
      list.itemsPreview.some((item) => !known.includes(item.id))
    );
  });

// Pending operations and errors
export const selectHasSavedListItemsError = (
  { savedList }: RootState,
  savedListId: string,
): boolean => Boolean(own(savedList.savedListItemsErrors, savedListId));

/** Whether the list's items are loading or being changed. */
export const selectIsPendingSavedListId = (
  { savedList }: RootState,
  savedListId: string,
): boolean => savedList.isPendingSavedListId.includes(savedListId);

/** Whether the product is being saved. */
export const selectIsPendingAddSavedListItem = (
  { savedList }: RootState,
  productId: string,
): boolean => savedList.isPendingProductId.includes(productId);

/** Whether a list is being created or renamed. */
export const selectIsPendingMakeSavedList = ({ savedList }: RootState): boolean =>
  savedList.isPending.some((type) => type === 'makeSavedList' || type === 'renameSavedList');

export const selectIsPendingDeleteSavedList = ({ savedList }: RootState): boolean =>
  savedList.isPending.includes('deleteSavedList');
