import { clearUserAccountState } from '@/api/account/slice';
import { clearUserAddressesState } from '@/api/addresses/slice';
import { clearUserPaymentMethodsState } from '@/api/payment-methods/slice';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import type { AppDispatch } from '@/core/store/state';
import { clearBankAccountsState } from '@/features/card/accounts/slice';
import { clearBankCustomersState } from '@/features/card/linking/slice';
import { clearBankRewardsState } from '@/features/card/rewards/slice';
import { clearBankTransactionsState } from '@/features/card/transactions/slice';
import { clearBankPaymentsState } from '@/features/card-bill/slice';
import { clearUserCartState } from '@/features/cart/actions';
import { clearShippingMethods } from '@/features/checkout/shipping-methods/slice';
import { clearUserSettingsState } from '@/features/content/settings/slice';
import { clearUserOrdersState } from '@/features/orders/slice';
import { clearNotificationSignUps } from '@/features/product-page/sign-up/slice';
import { clearUserProductsState } from '@/features/products/loaded/slice';
import { clearUserRecentlyViewedProductsState } from '@/features/products/recent/slice';
import { clearProductReviewsState } from '@/features/reviews/purchases/slice';
import { clearTurnToInteractionsState } from '@/features/reviews/votes/slice';
import { clearSavedListState } from '@/features/saved-lists/slice';
import { clearUserGiftCardsState } from '@/features/wallet/gift-cards/slice';
import { clearUserOfferState } from '@/features/wallet/offers/slice';
import { KeyValueStore } from '@/platform/keyValueStore';

/** The actions that clear the shopper's data, in order. */
const CLEARING_ACTIONS = [
  clearUserAccountState,
  clearUserAddressesState,
  clearUserCartState,
  clearUserGiftCardsState,
  clearUserOrdersState,
  clearUserPaymentMethodsState,
  clearUserProductsState,
  clearShippingMethods,
  clearUserRecentlyViewedProductsState,
  clearNotificationSignUps,
  clearUserSettingsState,
  clearBankAccountsState,
  clearBankCustomersState,
  clearBankRewardsState,
  clearBankTransactionsState,
  clearBankPaymentsState,
  clearSavedListState,
  clearUserOfferState,
  clearProductReviewsState,
  clearTurnToInteractionsState,
];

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

/** Clears the shopper's data in the store and on the phone. The session doesn't change. */
export function clearUserState(dispatch: AppDispatch): void {
  for (const clear of CLEARING_ACTIONS) dispatch(clear());
  for (const key of STORED_PROMPTS) {
    KeyValueStore.removeItem(key).catch((error) => logNonFatal(error, 'clearUserState'));
  }
}
