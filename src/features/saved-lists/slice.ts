import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import type { SavedListModel } from './models';
import { getSavedLists } from './operations';

interface SavedListState {
  savedListIds: string[];
  savedLists: Record<string, SavedListModel>;
  isPendingGetSavedLists: boolean;
  getSavedListsError: HttpErrorResponseModel | null;
}

const initialState: SavedListState = {
  savedListIds: [],
  savedLists: {},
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
  }),
});

export const { clearSavedListState } = slice.actions;
export const savedListReducer = slice.reducer;
