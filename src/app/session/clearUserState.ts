/*
 * Forgets what the app knows about a shopper: one action resets the store, then a fixed list of
 * keys is removed from the phone's storage. Keys outside the list stay.
 */
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { shopperForgotten } from '@/core/store/shopper';
import type { AppDispatch } from '@/core/store/state';
import { KeyValueStore } from '@/platform/keyValueStore';

const STORED_ABOUT_SHOPPER = [
  AsyncStorageKeys.CONNECT_PROMPT_INTERACTION_DATE,
  AsyncStorageKeys.SHOW_CONNECT_PROMPT,
  AsyncStorageKeys.HAS_PHYSICAL_REWARDS_KNOWN_DATE,
  AsyncStorageKeys.SHOW_EXPLORE_ACTIVATE_REWARDS_PROMPT,
  AsyncStorageKeys.SHOW_ACTIVATE_REWARDS_BUTTON,
  AsyncStorageKeys.SHOW_WALLET_FAB_TOOLTIP,
  AsyncStorageKeys.SHOW_STORE_OFFER_TOOLTIP,
  AsyncStorageKeys.SHOW_CHECKOUT_CHAT_TOOLTIP,
  AsyncStorageKeys.HAS_OWN_CHAT_DATA,
];

/** Clears the shopper's data in the store and on the phone. The session doesn't change. */
export function clearUserState(dispatch: AppDispatch): void {
  dispatch(shopperForgotten('userState'));
  for (const key of STORED_ABOUT_SHOPPER) {
    // The removals aren't awaited, and each has its own catch, so one failure is logged without
    // stopping the others.
    KeyValueStore.removeItem(key).catch((error) => logNonFatal(error, 'clearUserState'));
  }
}
