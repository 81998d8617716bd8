/*
 * Reads remote settings from the store for the rest of the app. The plain selectors come from one
 * factory, which looks up a key in the stored settings and falls back to the default if the entry
 * is null or undefined. The selectors further down build on these to convert units, test for empty
 * text or compare versions. They hold no state of their own, so a result changes only with the
 * store or, for the version check, with the installed version.
 */
import type { RootState } from '@/core/store/state';
import { AppInfo } from '@/platform/appInfo';
import { RemoteConfigDefaults, type RemoteConfiguration, type RemoteKey } from './defaults';
import { VersionUtility } from './version';

/** Creates a selector for the value of one setting. */
const value =
  <Key extends RemoteKey>(key: Key) =>
  (state: RootState): RemoteConfiguration[Key] =>
    state.remoteConfig.config[key] ?? RemoteConfigDefaults[key];

/**
 * The key fixes the return type, so a misspelled key doesn't compile. A stored false, 0 or empty
 * string is a real value and doesn't give way to the default.
 */
export const selectAccountRegistryFeatureName = value('accountRegistryFeatureName');
export const selectAddProductToCartDisabled = value('addProductToCartDisabled');
export const selectBarcodeScanEnabled = value('barcodeScanEnabled');
/**
 * Passed on as stored, without the conversion to milliseconds that the search delay and the
 * security timeout get below.
 */
export const selectBopisCacheTimeInMinutes = value('bopisCacheTimeInMinutes');
export const selectCartScreenDisabled = value('cartScreenDisabled');
export const selectCheckoutInAppDisabled = value('checkoutInAppDisabled');
export const selectCheckoutLiveChatTooltipEnabled = value('checkoutLiveChatTooltipEnabled');
export const selectCustomerServicePhoneNumber = value('customerServicePhoneNumber');
export const selectCustomerSupportSchedule = value('customerSupportSchedule');
export const selectCustomerSupportEnabled = value('customerSupportEnabled');
export const selectDigitalRewardsUrl = value('digitalRewardsUrl');
export const selectEmployeeAccountRowEnabled = value('employeeAccountRowEnabled');
export const selectFilterOutBundleProducts = value('filterOutBundleProducts');
export const selectForceAuthedCheckoutEnabled = value('forceAuthedCheckoutEnabled');
export const selectHasUnlinkVisaEnabled = value('hasUnlinkVisaEnabled');
export const selectHasWalletEnabled = value('hasWalletEnabled');
/**
 * The setting's key is `hideCvc`; the selector's name differs from it.
 */
export const selectHideCvcAdyenConfig = value('hideCvc');
export const selectInstoreOrderHistoryEnabled = value('instoreOrderHistoryEnabled');
export const selectIsSignUpEmailEnabled = value('signUpEmailEnabled');
export const selectLinkOverwriteButtonEnabled = value('linkOverwriteButtonEnabled');
export const selectLiveChatEnabled = value('liveChatEnabled');
export const selectLiveChatFloatingButtonEnabled = value('liveChatFloatingButtonEnabled');
/**
 * The text also identifies the notice: it counts as closed while it equals the text that was
 * dismissed last. Changing even one character shows it again.
 */
export const selectNotice = value('notice');
/**
 * Already a number, because a fetched value is converted to the type of its default before it is
 * stored.
 */
export const selectPaginationCount = value('paginationCount');
export const selectPopularFiltersEnabled = value('popularFiltersEnabled');
export const selectQuorvelImagePrefix = value('quorvelImagePrefix');
export const selectRestrictedItemAlternativeUrlEnabled = value(
  'restrictedItemAlternativeUrlEnabled',
);
export const selectRestrictedProductMessage = value('restrictedProductMessage');
export const selectRestrictedProductTitle = value('restrictedProductTitle');
export const selectReturnsOrExchangesEnabled = value('returnsOrExchangesEnabled');
export const selectRewardsBalanceMessage = value('rewardsBalanceMessage');
export const selectRouteFileAClaim = value('routeFileAClaim');
export const selectRouteProtectionCartEnabled = value('routeProtectionCartEnabled');
export const selectRouteProtectionClaimsEnabled = value('routeProtectionClaimsEnabled');
export const selectRouteProtectionPolicy = value('routeProtectionPolicy');
export const selectRouteStartAClaim = value('routeStartAClaim');
export const selectRouteTermsOfService = value('routeTermsOfService');
export const selectRouteUserPrivacy = value('routeUserPrivacy');
export const selectServiceAddOnsBOPISEnabled = value('serviceAddOnsBOPISEnabled');
export const selectServiceAddOnsShippingEnabled = value('serviceAddOnsShippingEnabled');
export const selectShipGiftcardOnPDPEnabled = value('shipGiftcardOnPDPEnabled');
export const selectShopCategoryLayoutStyle = value('shopCategoryLayoutStyle');
export const selectShouldRemoveShippingMethodOnCheckoutStart = value(
  'shouldRemoveShippingMethodOnCheckoutStart',
);
export const selectTabLabelsEnabled = value('tabLabelsEnabled');
export const selectVisaCheckRetryDelayMultiplier = value('visaCheckRetryDelayMultiplier');
export const selectVisaCheckRetryMaxValue = value('visaCheckRetryMaxValue');
export const selectVisaCreditTermsSummary = value('visaCreditTermsSummary');
export const selectWalletCouponTabEnabled = value('walletCouponTabEnabled');
export const selectWalletDisabledMessage = value('walletDisabledMessage');
export const selectWalletNotice = value('walletNotice');

/**
 * Only the empty string means that there is no notice. A text of just spaces counts as one.
 */
export const selectHasNotice = (state: RootState) => selectNotice(state) !== '';
export const selectHasWalletNotice = (state: RootState) => selectWalletNotice(state) !== '';
/**
 * Derived from the enabled setting rather than stored, so the two can't contradict each other.
 */
export const selectHasWalletDisabled = (state: RootState) => !selectHasWalletEnabled(state);

/**
 * This and the next selector aren't exported, because they return seconds and minutes. Other code
 * gets milliseconds: 1.1 seconds become 1100, and 30 minutes become 1,800,000.
 */
const selectSearchDelay = value('algoliaSearchDelayInSeconds');
const selectSecurityTimeout = value('enhancedSecurityTimeoutValueInMinutes');

/** In milliseconds. */
export const selectAlgoliaSearchDelayValue = (state: RootState) => selectSearchDelay(state) * 1000;
/** In milliseconds. */
export const selectEnhancedSecurityTimeoutValue = (state: RootState) =>
  selectSecurityTimeout(state) * 60 * 1000;

/**
 * Free text from the remote settings. Only "top" and "bottom", in lower case, have an effect; with
 * any other value, such as "TOP" or an empty string, the quick-add isn't shown.
 */
const selectQuickAddPlacement = value('giftCardQuickAddPlacement');

export const selectIsGiftCardQuickAddPlacementTop = (state: RootState) =>
  selectQuickAddPlacement(state) === 'top';
export const selectIsGiftCardQuickAddPlacementBottom = (state: RootState) =>
  selectQuickAddPlacement(state) === 'bottom';
/**
 * Built from the two checks above, so a new placement must be added here as well to count as
 * shown.
 */
export const selectIsGiftCardQuickAddShown = (state: RootState) =>
  selectIsGiftCardQuickAddPlacementTop(state) || selectIsGiftCardQuickAddPlacementBottom(state);

/**
 * Write the setting with as many parts as the app's own version. With a minimum of 2.1.0, an
 * installed 2.1.0 compares as 0 and is accepted, but an installed 2.1 compares as -1 and counts as
 * too old. An unknown installed version, the empty string, gives no error.
 */
const selectMinimumAppVersion = value('minimumAppVersion');

/** Whether the installed version is older than the oldest supported one. */
export const selectHasMinimumAppVersionError = (state: RootState): boolean =>
  AppInfo.version !== '' &&
  VersionUtility.compare(AppInfo.version, selectMinimumAppVersion(state)) === -1;

const selectAppleMessage = value('appleSignInMessage');
const selectGoogleMessage = value('googleSignInMessage');

/** The text shown instead of a sign-in provider's button; empty while the provider is available. */
export const createSelectAuthButtonSignInMessage =
  () =>
  (state: RootState, provider?: string): string => {
    // Provider names must match exactly, including case. Any other name, or none, gives an empty
    // text, which means that the provider is available.
    if (provider === 'Apple') return selectAppleMessage(state);
    return provider === 'Google' ? selectGoogleMessage(state) : '';
  };
