/*
 * Keeps the key and the content of the size chart that was requested last. A pending request
 * records its key, and a response is stored only if its key is still the current one, so
 * overlapping requests may finish in any order.
 */
import { createSlice } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import { SizeChartModel } from './models';
import { getSizeChart } from './operations';

interface SizeChartState {
  /** The chart that was requested last. Responses for other charts are ignored. */
  key: string;
  sizeChartResponse: SizeChartModel;
}

const initialState: SizeChartState = { key: '', sizeChartResponse: SizeChartModel() };

const sizeChart = createSlice({
  name: 'sizeChart',
  initialState,
  reducers: {},
  extraReducers: reactions((on) => {
    on(getSizeChart)
      .pending((state, key) => {
        // Must run before the key is replaced. Asking for the same chart again keeps its content,
        // while a new key clears the former chart.
        if (key !== state.key) state.sizeChartResponse = initialState.sizeChartResponse;
        state.key = key;
      })
      .fulfilled((state, { content }, key) => {
        if (key === state.key) state.sizeChartResponse = content;
      });
  }),
});

export const sizeChartReducer = sizeChart.reducer;

declare module '@/core/store/state' {
  interface RootState {
    sizeChart: SizeChartState;
  }
}
