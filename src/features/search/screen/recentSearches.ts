/*
 * Keeps the shopper's latest search texts in the store, without duplicates and up to a fixed
 * number.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { onShopperForgotten } from '@/core/store/shopper';
import type { RootState } from '@/core/store/state';

const LONGEST_LIST = 5;

interface RecentSearchesState {
  /** The most recent search comes first. */
  searches: string[];
}

const initialState: RecentSearchesState = { searches: [] };

const slice = createSlice({
  name: 'recentSearches',
  initialState,
  reducers: {
    addRecentSearch(state, { payload }: PayloadAction<string>) {
      // Taking the text out first moves a repeated search to the front instead of listing it
      // twice. The comparison is exact, so "Shoes" and "shoes" are two entries. In a full list, a
      // new text pushes out the last one.
      const others = state.searches.filter((text) => text !== payload);
      state.searches = [payload, ...others].slice(0, LONGEST_LIST);
    },
    clearRecentSearchesState: () => initialState,
  },
  extraReducers: (builder) => onShopperForgotten(builder, { leftovers: () => initialState }),
});

export const { addRecentSearch, clearRecentSearchesState } = slice.actions;
export const recentSearchesReducer = slice.reducer;

export const selectRecentSearches = (state: RootState): string[] => state.recentSearches.searches;

/**
 * Adds this slice to the shared state type, which lets the selector above read it without a cast.
 */
declare module '@/core/store/state' {
  interface RootState {
    recentSearches: RecentSearchesState;
  }
}
