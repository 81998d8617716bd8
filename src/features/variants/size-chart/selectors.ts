/*
 * Picks the title and the first text of the stored chart; without texts, `sizeChartContent` is
 * undefined.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';

export const selectSizeChartContent = createSelector(
  (state: RootState) => state.sizeChart.sizeChartResponse,
  ({ sizeChartContent, title }) => ({ sizeChartContent: sizeChartContent[0], title }),
);
