/*
 * Keeps whether content is previewed and for which date. The two values are set separately, so
 * callers that switch the preview off must also clear the date.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { onShopperForgotten } from '@/core/store/shopper';

interface AdminToolsState {
  previewEnabled: boolean;
  /** The date to preview in epoch milliseconds, or null for today. */
  chosenDate: number | null;
}

const initialState: AdminToolsState = { previewEnabled: false, chosenDate: null };

/**
 * Adds the type only. The reducer has to be registered under this same key.
 */
declare module '@/core/store/state' {
  interface RootState {
    adminTools: AdminToolsState;
  }
}

const slice = createSlice({
  name: 'adminTools',
  initialState,
  reducers: {
    setChosenDate(state, { payload }: PayloadAction<number | null>) {
      state.chosenDate = payload;
    },
    setPreviewEnabled(state, { payload }: PayloadAction<boolean>) {
      state.previewEnabled = payload;
    },
  },
  // Returning `initialState` replaces both values, so no preview choice is left for the next
  // shopper.
  extraReducers: (builder) => onShopperForgotten(builder, { customer: () => initialState }),
});

export const { setChosenDate, setPreviewEnabled } = slice.actions;
export const adminToolsReducer = slice.reducer;
