/*
 * Keeps one size chart in the store, along with the progress and error of its request. Starting a
 * request records its key, and the later handlers compare their own key with it before they touch
 * the state.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { SizeChartModel } from './models';
import { getSizeChart } from './operations';

interface SizeChartState {
  /** The chart that was asked for last. Answers for any other come too late. */
  key: string;
  sizeChartResponse: SizeChartModel;
  isPending: boolean;
  error: HttpErrorResponseModel | null;
}

const initialState: SizeChartState = {
  key: '',
  sizeChartResponse: SizeChartModel(),
  isPending: false,
  error: null,
};

const sizeChart = createSlice({
  name: 'sizeChart',
  initialState,
  reducers: {},
  extraReducers: reactions((on) => {
    on(getSizeChart)
      .pending((state, key) => {
        // Asking for the same chart again leaves its content in place during the reload. Another
        // key resets it, so that the old chart can't pass for the new one.
        if (key !== state.key) state.sizeChartResponse = initialState.sizeChartResponse;
        state.key = key;
        state.isPending = true;
        state.error = null;
      })
      .fulfilled((state, { content }, key) => {
        if (key !== state.key) return;
        state.sizeChartResponse = content;
        // A former request for the same chart may have failed since this one began.
        state.error = null;
      })
      .rejected((state, error, key) => {
        if (key === state.key) state.error = error ?? null;
      })
      .settled((state, key) => {
        // If chart A is requested and then B, A's end must not clear the flag while B is still
        // loading.
        if (key === state.key) state.isPending = false;
      });
  }),
});

export const sizeChartReducer = sizeChart.reducer;

declare module '@/core/store/state' {
  interface RootState {
    sizeChart: SizeChartState;
  }
}
