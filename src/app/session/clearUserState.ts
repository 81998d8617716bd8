import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import type { AppDispatch } from '@/core/store/state';
import { KeyValueStore } from '@/platform/keyValueStore';

/** The slices that forget the shopper, in order, by the actions that they own. */
const CLEARING_ACTIONS = [
  'account/clearUserAccountState',
  'addresses/clearUserAddressesState',
  'cart/clearUserCartState',
  'giftCards/clearUserGiftCardsState',
  'orders/clearUserOrdersState',
  'paymentMethods/clearUserPaymentMethodsState',
  'products/clearUserProductsState',
  'shippingMethods/clearShippingMethods',
  'recentlyViewedProducts/clearUserRecentlyViewedProductsState',
  'notificationSignUps/clearNotificationSignUps',
  'settings/clearUserSettingsState',
  'bankAccounts/clearBankAccountsState',
  'bankCustomers/clearBankCustomersState',
  'bankRewards/clearBankRewardsState',
  'bankTransactions/clearBankTransactionsState',
  'bankPayments/clearBankPaymentsState',
  'savedList/clearSavedListState',
  'offers/clearUserOfferState',
  'productReviews/clearProductReviewsState',
  'turnToInteractions/clearTurnToInteractionsState',
] as const;

const STORED_PROMPTS = [
  AsyncStorageKeys.CONNECT_PROMPT_INTERACTION_DATE,
  AsyncStorageKeys.SHOW_CONNECT_PROMPT,
  AsyncStorageKeys.HAS_PHYSICAL_REWARDS_KNOWN_DATE,
  AsyncStorageKeys.SHOW_EXPLORE_ACTIVATE_REWARDS_PROMPT,
  AsyncStorageKeys.SHOW_ACTIVATE_REWARDS_BUTTON,
  AsyncStorageKeys.SHOW_WALLET_FAB_TOOLTIP,
  AsyncStorageKeys.SHOW_STORE_OFFER_TOOLTIP,
  AsyncStorageKeys.SHOW_CHECKOUT_CHAT_TOOLTIP,
];

/** Forgets the shopper's data. The session itself is not touched. */
export function clearUserState(dispatch: AppDispatch): void {
  for (const type of CLEARING_ACTIONS) dispatch({ type });
  for (const key of STORED_PROMPTS) {
    KeyValueStore.removeItem(key).catch((error) => logNonFatal(error, 'clearUserState'));
  }
}
