import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import type { SavedListModel, SavedListProductListModel } from './models';
import { getSavedListItems, getSavedLists } from './operations';

interface SavedListState {
  savedListIds: string[];
  savedLists: Record<string, SavedListModel>;
  /** By list id, the last one saved at the end. */
  savedListItemIds: Record<string, string[]>;
  savedListItems: Record<string, SavedListProductListModel>;
  isPendingGetSavedLists: boolean;
  getSavedListsError: HttpErrorResponseModel | null;
}

const initialState: SavedListState = {
  savedListIds: [],
  savedLists: {},
  savedListItemIds: {},
  savedListItems: {},
  isPendingGetSavedLists: false,
  getSavedListsError: null,
};

declare module '@/core/store/state' {
  interface RootState {
    savedList: SavedListState;
  }
}

const slice = createSlice({
  name: 'savedList',
  initialState,
  reducers: { clearSavedListState: () => initialState },
  extraReducers: reactions((on) => {
    on(getSavedLists, {
      pending: 'isPendingGetSavedLists',
      error: 'getSavedListsError',
    }).fulfilled((state, lists) => {
      state.savedListIds = lists.map(({ id }) => id);
      state.savedLists = Object.fromEntries(lists.map((one) => [one.id, one]));
    });
    on(getSavedListItems).fulfilled((state, { items }, savedListId) => {
      const kept = items.filter(({ itemId }) => itemId);
      for (const item of kept) state.savedListItems[item.itemId] = item;
      state.savedListItemIds[savedListId] = kept.map(({ itemId }) => itemId);
    });
  }),
});

export const { clearSavedListState } = slice.actions;
export const savedListReducer = slice.reducer;
