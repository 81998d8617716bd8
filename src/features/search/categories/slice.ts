/*
 * Keeps the menus and the category details in two separate slices, each with its own pending flag
 * and error. Neither slice has actions of its own: the state changes only in reaction to the
 * operations getMenus and getCategoryDetails. A successful result replaces the earlier data as a
 * whole. The module declaration at the end adds both slices to RootState, which is what types the
 * selectors.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import type { BonusMenuItemModel, CategoriesModel, CategoryDetailModel } from './models';
import { getCategoryDetails, getMenus } from './operations';

interface CategoriesState {
  error: HttpErrorResponseModel | null;
  isPending: boolean;
  categories: CategoriesModel[];
  additionalCategories: BonusMenuItemModel[];
}

type CategoryDetails = Record<string, CategoryDetailModel>;

interface CategoryDetailsState {
  error: HttpErrorResponseModel | null;
  isPending: boolean;
  primaryEntities: CategoryDetails;
  secondaryEntities: CategoryDetails;
  /** In milliseconds since 1970. */
  lastFetched: number;
}

const noCategories: CategoriesState = {
  error: null,
  isPending: false,
  categories: [],
  additionalCategories: [],
};

const categories = createSlice({
  name: 'categories',
  initialState: noCategories,
  reducers: {},
  extraReducers: reactions((on) => {
    on(getMenus, { pending: 'isPending', error: 'error' }).fulfilled((state, menus) => {
      state.categories = menus.siteMenu;
      state.additionalCategories = menus.seasonalMenu;
    });
  }),
});

/**
 * A lastFetched of 0 means that no details have arrived yet.
 */
const noDetails: CategoryDetailsState = {
  error: null,
  isPending: false,
  primaryEntities: {},
  secondaryEntities: {},
  lastFetched: 0,
};

const categoryDetails = createSlice({
  name: 'categoryDetails',
  initialState: noDetails,
  reducers: {},
  extraReducers: reactions((on) => {
    on(getCategoryDetails, { pending: 'isPending', error: 'error' }).fulfilled((state, details) => {
      // Both records are built afresh, so categories absent from the new response disappear. If a
      // key occurs twice within one record, the later detail wins.
      const primary: CategoryDetails = {};
      const secondary: CategoryDetails = {};
      for (const detail of details) {
        const isPrimary = detail.path.toLowerCase().includes('all');
        (isPrimary ? primary : secondary)[detail.key] = detail;
      }
      state.primaryEntities = primary;
      state.secondaryEntities = secondary;
      state.lastFetched = Date.now();
    });
  }),
});

export const categoriesReducer = categories.reducer;
export const categoryDetailsReducer = categoryDetails.reducer;

/**
 * Merges into the RootState interface of the store. The property names must stay equal to those
 * the selectors read.
 */
declare module '@/core/store/state' {
  interface RootState {
    categories: CategoriesState;
    categoryDetails: CategoryDetailsState;
  }
}
