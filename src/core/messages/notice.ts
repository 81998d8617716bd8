import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { selectHasNotice, selectHasWalletNotice, selectNotice } from '../remote-config/selectors';
import type { RootState } from '../store/state';

interface NoticeState {
  /** The text of the last notice that the shopper closed. */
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

declare module '../store/state' {
  interface RootState {
    notice: NoticeState;
  }
}

/** Whether to show the notice in a box, after the shopper has closed it. */
export const selectShowNoticeBox = (state: RootState): boolean =>
  selectNotice(state) === state.notice.dismissedNotice;

/** Whether to show a new notice over the current screen. */
export const selectShowNotice = (state: RootState): boolean =>
  selectHasNotice(state) && !selectShowNoticeBox(state);

export const selectShowWalletNoticeBox = selectHasWalletNotice;
