/*
 * Stores the shopper's lists and their items, and tracks which requests are pending. Lists, items
 * and the order of items are kept apart: the id arrays decide what exists and in which order, and
 * the records are looked up by id. Answers from the operations fill these records, while the
 * pending ids let buttons and screens show progress for one product or list. Removing an item is
 * shown before the server answers, and the other changes once they succeed.
 */
import { createSlice } from '@reduxjs/toolkit';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { withOne, without } from '@/core/records/ids';
import { own } from '@/core/records/own';
import { reuseEqual } from '@/core/records/reuseEqual';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { SavedListModel, SavedListProductListModel } from './models';
import {
  addSavedListItem,
  deleteSavedList,
  deleteSavedListItem,
  getSavedListItems,
  getSavedLists,
  makeSavedList,
  renameSavedList,
} from './operations';

interface SavedListState {
  /**
   * Decides which lists are shown. `savedLists` can briefly hold a list whose id is no longer
   * here.
   */
  savedListIds: string[];
  savedLists: Record<string, SavedListModel>;
  /** By list id. The item that was saved last is at the end. */
  savedListItemIds: Record<string, string[]>;
  /** The items of all lists. */
  savedListItems: Record<string, SavedListProductListModel>;
  /** The last error while loading a list's items, by list id. */
  savedListItemsErrors: Record<string, HttpErrorResponseModel | null>;

  /** The types of the pending operations. */
  isPending: (typeof OPERATIONS)[number]['typePrefix'][];
  /** The ids of products that are being saved. */
  isPendingProductId: string[];
  /** The ids of lists whose items are loading or being changed. */
  isPendingSavedListId: string[];
}

/**
 * Also the state that is restored when the shopper is forgotten, so nothing of one customer's
 * lists is left for the next.
 */
const initialState: SavedListState = {
  savedListIds: [],
  savedLists: {},
  savedListItemIds: {},
  savedListItems: {},
  savedListItemsErrors: {},
  isPending: [],
  isPendingProductId: [],
  isPendingSavedListId: [],
};

declare module '@/core/store/state' {
  // Adds this slice to the shared state type, which lets selectors read `savedList` with its
  // types.
  interface RootState {
    savedList: SavedListState;
  }
}

/**
 * An operation must be in this array to be tracked in `isPending`, whose type is derived from it.
 */
const OPERATIONS = [
  getSavedLists,
  makeSavedList,
  renameSavedList,
  deleteSavedList,
  getSavedListItems,
  addSavedListItem,
  deleteSavedListItem,
];

const slice = createSlice({
  name: 'savedList',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, { userState: () => initialState });
    for (const operation of OPERATIONS) on(operation, { pending: 'isPending' });

    on(getSavedLists).fulfilled((state, answer) => {
      // Lists are stored and looked up by id, so one without an id is left out.
      const lists = answer.filter(({ id }) => id);
      state.savedListIds = lists.map(({ id }) => id);
      // The record is built anew from the answer, so lists that the server no longer returns
      // disappear from it.
      state.savedLists = Object.fromEntries(
        lists.map((one) => [one.id, reuseEqual(state.savedLists, one.id, one)]),
      );
    });

    // The lists are reloaded after each change. Until then, show the change here.
    on(makeSavedList).fulfilled((state, list) => {
      // Without an id the list can't be stored, so it first appears with the reload.
      if (!list.id) return;
      state.savedLists[list.id] = list;
      state.savedListIds = withOne(state.savedListIds, list.id);
    });
    on(renameSavedList).fulfilled((state, _, { payload: { savedListId, name } }) => {
      const list = own(state.savedLists, savedListId);
      if (list) list.name = name;
    });
    on(deleteSavedList).fulfilled((state, savedListId) => {
      // Only the id is removed. `selectSavedList` still finds the list until the next reload
      // replaces the record.
      state.savedListIds = without(state.savedListIds, savedListId);
    });

    on(getSavedListItems)
      .pending((state, savedListId) => {
        state.isPendingSavedListId = withOne(state.isPendingSavedListId, savedListId);
        // Clears the error of the previous attempt, so that a retry isn't shown as failed while it
        // is loading.
        state.savedListItemsErrors[savedListId] = null;
      })
      .fulfilled((state, { items }, savedListId) => {
        const kept = items.filter(({ itemId }) => itemId);
        for (const item of kept) {
          state.savedListItems[item.itemId] = reuseEqual(state.savedListItems, item.itemId, item);
        }
        // Replaces the previous ids, so items that were removed elsewhere disappear. An id can be
        // here twice: for a, b, a, `selectItemsOfSavedList` returns a, then b.
        state.savedListItemIds[savedListId] = kept.map(({ itemId }) => itemId);
      })
      .rejected((state, error = HttpErrorResponseModel(), savedListId) => {
        // A rejection without an error gets a default one, because an empty entry would count as
        // no error and the list might not be requested again.
        state.savedListItemsErrors[savedListId] = error;
      })
      .settled((state, savedListId) => {
        state.isPendingSavedListId = without(state.isPendingSavedListId, savedListId);
      });

    on(addSavedListItem)
      .pending((state, { payload: { productId, savedListId } }) => {
        // This is the id as it was sent, often a variant's SKU. `selectIsPendingAddSavedListItem`
        // must be given the same id to find it.
        state.isPendingProductId = withOne(state.isPendingProductId, productId);
        state.isPendingSavedListId = withOne(state.isPendingSavedListId, savedListId);
      })
      .fulfilled((state, item, { payload: { savedListId } }) => {
        if (!item.itemId) return;
        const { savedListItems, savedListItemIds } = state;
        savedListItems[item.itemId] = item;
        savedListItemIds[savedListId] = withOne(savedListItemIds[savedListId], item.itemId);
      })
      .settled((state, { payload: { productId, savedListId } }) => {
        state.isPendingProductId = without(state.isPendingProductId, productId);
        state.isPendingSavedListId = without(state.isPendingSavedListId, savedListId);
      });

    // The item disappears at once, and returns if removing it fails.
    on(deleteSavedListItem)
      .pending((state, { payload: { savedListId, itemId } }) => {
        const { savedListItemIds } = state;
        // Takes away only the id and leaves the item in `savedListItems`. If the request fails,
        // putting the id back is therefore enough to show the item again.
        savedListItemIds[savedListId] = without(savedListItemIds[savedListId], itemId);
        state.isPendingSavedListId = withOne(state.isPendingSavedListId, savedListId);
      })
      .rejected(({ savedListItemIds }, _, { payload: { savedListId, itemId } }) => {
        savedListItemIds[savedListId] = withOne(savedListItemIds[savedListId], itemId);
      })
      .settled((state, { payload: { savedListId } }) => {
        state.isPendingSavedListId = without(state.isPendingSavedListId, savedListId);
      });
  }),
});

export const savedListReducer = slice.reducer;
