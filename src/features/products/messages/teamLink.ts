import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import { selectCategoryDetail } from '@/features/search/categories/selectors';
import type { TeamCategory } from '../record/models';

/** The search behind the sports-team link of a product. */
export const selectParsedTeamCategory = createSelector(
  (_: RootState, team?: TeamCategory | null) => team,
  (state: RootState, team?: TeamCategory | null) =>
    selectCategoryDetail(state, team?.category ?? undefined),
  (link, categoryFilter = '') =>
    link?.category && link.team
      ? {
          category: link.category,
          team: link.team,
          categoryFilter,
          additionalFilters: [`attributes.team:${link.team}`],
        }
      : { category: '', team: '', categoryFilter: '', additionalFilters: [] },
);
