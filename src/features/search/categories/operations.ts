import { operation } from '@/core/store/operation';
import { load } from '@/core/store/refresh';
import { CategoryApi } from './api';

export const getMenus = operation('getMenus', () => CategoryApi.getMenus(), { shared: true });

export const getCategoryDetails = operation(
  'getCategoryDetails',
  () => CategoryApi.getCategoryDetails(),
  { shared: true },
);

/** Starts loading the details without waiting for them. */
export const refreshCategoryDetails = operation(
  'getThem',
  async (_, { dispatch }) => {
    dispatch(load(getCategoryDetails, undefined));
    return {};
  },
  { shared: true },
);
