/*
 * Holds the preview settings in the store and returns them to their initial values when the
 * shopper changes.
 */
import { createSlice } from '@reduxjs/toolkit';
import { shopperChanged } from '@/core/store/shopper';

interface AdminToolsState {
  previewEnabled: boolean;
  /** The day to preview, in epoch milliseconds; null for today. */
  chosenDate: number | null;
}

const initialState: AdminToolsState = { previewEnabled: false, chosenDate: null };

/**
 * Declaration merging adds the key to the shared state type, so selectors can read it with its
 * type.
 */
declare module '@/core/store/state' {
  interface RootState {
    adminTools: AdminToolsState;
  }
}

const slice = createSlice({
  name: 'adminTools',
  initialState,
  reducers: {},
  extraReducers: (builder) => builder.addCase(shopperChanged, () => initialState),
});

export const adminToolsReducer = slice.reducer;
