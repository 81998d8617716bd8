/*
 * Stores the shop settings and the credit card benefits after they are loaded. Both loads report
 * through the same `isPending` and `error` fields, so these don't tell which of the two is running
 * or has failed.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { onShopperForgotten } from '@/core/store/shopper';
import type { GlobalSitePrefModel, VisaInfoModel } from './models';
import { getSettings, getVisaInfoSettings } from './operations';

interface SettingsState {
  error: HttpErrorResponseModel | null;
  isPending: boolean;
  /** Settings that apply to the whole shop. */
  settings: GlobalSitePrefModel | null;
  /**
   * Null until the first successful load, so readers need a fallback.
   */
  visaInfoSettings: VisaInfoModel | null;
  tolvStatus: string;
}

const initialState: SettingsState = {
  error: null,
  isPending: false,
  settings: null,
  visaInfoSettings: null,
  tolvStatus: 'Inactive',
};

/**
 * Lets selectors read `state.settings` with its type. The reducer must be registered under that
 * key.
 */
declare module '@/core/store/state' {
  interface RootState {
    settings: SettingsState;
  }
}

const slice = createSlice({
  name: 'settings',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, {
      userState: (state) => resetFields(state, initialState, ['error', 'settings']),
    });
    // Only the inner `content` is stored, so selectors don't see the wrapper of the response.
    on(getSettings, { pending: 'isPending', error: 'error' }).fulfilled((state, { content }) => {
      state.settings = content;
    });
    on(getVisaInfoSettings, { pending: 'isPending', error: 'error' }).fulfilled(
      (state, { content }) => {
        state.visaInfoSettings = content;
      },
    );
  }),
});

export const settingsReducer = slice.reducer;
