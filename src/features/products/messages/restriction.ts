import { selectIsEmployee } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';
import { isAndroid } from '@/platform/os';
import { selectIsRestrictedItem } from '../details/selectors';

/** Restricted products are shown with a disclaimer to everyone but employees. */
export const selectIsRestrictedProductOnSearch = (
  state: RootState,
  isRestricted?: boolean,
): boolean =>
  isAndroid() &&
  !selectIsEmployee(state) &&
  Boolean(isRestricted) &&
  state.remoteConfig.config.showRestrictedProductDisclaimerPDP;

export const selectIsRestrictedProductOnPDP = (state: RootState, productId: string): boolean =>
  selectIsRestrictedProductOnSearch(state, selectIsRestrictedItem(state, productId));
