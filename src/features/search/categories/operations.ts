import { operation } from '@/core/store/operation';
import { load } from '@/core/store/refresh';
import { CategoryApi } from './api';

export const getMenus = operation('getMenus', () => CategoryApi.getMenus(), { shared: true });

let request: ReturnType<typeof CategoryApi.getCategoryDetails> | undefined;

/** A link to a product list needs the details while the app is still loading them. */
function shareRequest() {
  request ??= CategoryApi.getCategoryDetails().finally(() => {
    request = undefined;
  });
  return request;
}

export const getCategoryDetails = operation('getCategoryDetails', shareRequest, { shared: true });

/** Starts loading the details without waiting for them. */
export const refreshCategoryDetails = operation(
  'getThem',
  async (_, { dispatch }) => {
    dispatch(load(getCategoryDetails, undefined));
    return {};
  },
  { shared: true },
);
