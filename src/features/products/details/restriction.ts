import { selectIsEmployee } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';
import { isAndroid } from '@/platform/os';
import { selectIsRestrictedItem } from './selectors';

// Which restricted products, such as firearms, are shown with a price, and which open in the app.

const settings = (state: RootState) => state.remoteConfig.config;

/** Whether product lists hide the prices of restricted products. */
export const selectShouldHidePriceOnPLP = (state: RootState): boolean =>
  isAndroid() && settings(state).showRestrictedProductDisclaimerPDP;

/** Only employees see the prices of restricted products. Others are told where to find them. */
export const selectIsRestrictedProductOnSearch = (
  state: RootState,
  isRestricted?: boolean,
): boolean =>
  Boolean(isRestricted) && selectShouldHidePriceOnPLP(state) && !selectIsEmployee(state);

export const selectIsRestrictedProductOnPDP = (state: RootState, productId: string): boolean =>
  selectIsRestrictedProductOnSearch(state, selectIsRestrictedItem(state, productId));

/** Whether to hide the price of a saved product. Employees see all prices. */
export const selectHidesSavedPrice = (state: RootState, isRestricted: boolean): boolean =>
  isRestricted && isAndroid() && !selectIsEmployee(state);

/** Whether a product opens in the app. Some restricted products can only be bought elsewhere. */
export function selectSavedListProductShouldNavigateInternal(
  state: RootState,
  isRestricted?: boolean,
): boolean {
  const { hideRestrictedProductsAndroid, hideRestrictedProductsIos } = settings(state);
  return !(
    isRestricted && (isAndroid() ? hideRestrictedProductsAndroid : hideRestrictedProductsIos)
  );
}
