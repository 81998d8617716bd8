import { selectIsEmployee } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';
import { selectShouldHidePriceOnPLP } from '@/features/search/state/restrictedProducts';
import { selectIsRestrictedItem } from '../details/selectors';

/** Only employees see the price of a restricted product; everyone else, where to find it. */
export const selectIsRestrictedProductOnSearch = (
  state: RootState,
  isRestricted?: boolean,
): boolean =>
  Boolean(isRestricted) && selectShouldHidePriceOnPLP(state) && !selectIsEmployee(state);

export const selectIsRestrictedProductOnPDP = (state: RootState, productId: string): boolean =>
  selectIsRestrictedProductOnSearch(state, selectIsRestrictedItem(state, productId));
