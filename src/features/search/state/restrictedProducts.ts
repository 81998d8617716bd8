import { selectIsEmployee } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';
import { isAndroid } from '@/platform/os';

const FIREARM_POLICY_TEXT =
  'Due to Google Play Policy, we can no longer display certain firearms, ammo, explosives, or accessories';

const settings = (state: RootState) => state.remoteConfig.config;

/** Whether product lists hide the prices of restricted products. */
export const selectShouldHidePriceOnPLP = (state: RootState): boolean =>
  isAndroid() && settings(state).showRestrictedProductDisclaimerPDP;

export const selectFirearmPolicyBannerText = (state: RootState): string | undefined =>
  isAndroid() && !settings(state).showRestrictedProductDisclaimerPDP
    ? FIREARM_POLICY_TEXT
    : undefined;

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
