import { operation } from '@/core/store/operation';
import { CategoryApi } from './api';

export const getMenus = operation('getMenus', () => CategoryApi.getMenus(), { shared: true });

export const getCategoryDetails = operation(
  'getCategoryDetails',
  () => CategoryApi.getCategoryDetails(),
  { shared: true },
);

/** Starts the load of the details and doesn't wait for it. */
export const refreshCategoryDetails = operation(
  'getThem',
  async (_, { dispatch }) => {
    dispatch(getCategoryDetails());
    return {};
  },
  { shared: true },
);
