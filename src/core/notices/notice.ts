import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  selectHasNotice,
  selectHasWalletNotice,
  selectNotice,
} from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';

interface NoticeState {
  /** The text that the shopper closed last. */
  dismissedNotice: string;
}

const initialState: NoticeState = { dismissedNotice: '' };

const slice = createSlice({
  name: 'notice',
  initialState,
  reducers: {
    dismissNotice(state, { payload }: PayloadAction<string>) {
      state.dismissedNotice = payload;
    },
  },
});

export const { dismissNotice } = slice.actions;
export const noticeReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    notice: NoticeState;
  }
}

/** A notice that was closed stays readable in its box. */
export const selectShowNoticeBox = (state: RootState): boolean =>
  selectNotice(state) === state.notice.dismissedNotice;

/** A new notice waits to be shown over every screen. */
export const selectShowNotice = (state: RootState): boolean =>
  selectHasNotice(state) && !selectShowNoticeBox(state);

export const selectShowWalletNoticeBox = selectHasWalletNotice;
