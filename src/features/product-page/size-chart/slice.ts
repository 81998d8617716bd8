import { createSlice } from '@reduxjs/toolkit';

const sizeChartState = { error: null, isPending: false, sizeChartResponse: {} };
const sizeChart = createSlice({ name: 'sizeChart', initialState: sizeChartState, reducers: {} });

export const sizeChartReducer = sizeChart.reducer;

declare module '@/core/store/state' {
  interface RootState {
    sizeChart: typeof sizeChartState;
  }
}
