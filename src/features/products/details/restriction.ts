import { selectIsEmployee } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';
import { selectShouldHidePriceOnPLP } from '@/features/search/state/restrictedProducts';
import { selectIsRestrictedItem } from './selectors';

/** Only employees see the prices of restricted products. Others are told where to find them. */
export const selectIsRestrictedProductOnSearch = (
  state: RootState,
  isRestricted?: boolean,
): boolean =>
  Boolean(isRestricted) && selectShouldHidePriceOnPLP(state) && !selectIsEmployee(state);

export const selectIsRestrictedProductOnPDP = (state: RootState, productId: string): boolean =>
  selectIsRestrictedProductOnSearch(state, selectIsRestrictedItem(state, productId));
