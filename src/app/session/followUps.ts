/*
 * Connects the session with the features: after a sign-in or a new guest session it loads the
 * shopper's data, and when the shopper changes it clears that data again. The session calls these
 * hooks through the SessionFollowUps interface. Loads are dispatched without being awaited, so
 * their order is only the order in which they start.
 */
import { AuthService } from '@/api/session/AuthService';
import type { SessionFollowUps } from '@/api/session/followUps';
import { Keychain } from '@/api/session/Keychain';
import { findUnfinished, giveUp } from '@/api/session/unfinished';
import { LocalStore } from '@/core/config/storageKeys';
import { showBioAuthScreen } from '@/core/screen/slices';
import { dispatch, getState } from '@/core/store/store';
import { resumeLinking } from '@/features/card/linking/resumeLinking';
import { deleteStatements } from '@/features/card/statements/statementFile';
import { tellUnseenOutcomes } from '@/features/card-bill/unseenOutcomes';
import { getCart } from '@/features/cart/operations';
import { leaveCart } from '@/features/cart/takeover/filledCarts';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { getContentPage, getPlpFilterContent } from '@/features/content/documents/operations';
import { clearContent } from '@/features/content/documents/slice';
import { getSettings } from '@/features/content/settings/operations';
import { pushNotificationManager } from '@/features/notifications/push/pushNotificationManager';
import { getOrders } from '@/features/orders/operations';
import { findOrder } from '@/features/orders/placing/operations';
import { forgetActivity } from '@/features/products/recent/activityLog';
import { getAccountRegistries } from '@/features/registry/loading';
import { getSavedLists } from '@/features/saved-lists/operations';
import { getOffersData } from '@/features/wallet/offers/operations';
import { recordSessionAuth } from '@/features/wallet/session/slice';
import { clearUserState } from './clearUserState';

/**
 * Clearing the shopper's data also clears the site's settings. Without them, all features count as
 * turned on.
 */
function reloadSettings(): void {
  if (!getState().settings.settings) dispatch(getSettings());
}

/**
 * Replaces previewed content with the published version, which is all that other shoppers may see.
 */
function leavePreview(): void {
  // clearShopper calls this after clearUserState, so it relies on the preview flag surviving that
  // first reset.
  if (!getState().adminTools.previewEnabled) return;
  // Clears first, so that no previewed content stays visible while the published pages load or if
  // loading them fails.
  dispatch(clearContent());
  dispatch(getContentPage({ payload: ContentKeys.HOMEPAGE }));
  dispatch(getPlpFilterContent());
}

/** Updates the features when the session changes. */
export const sessionFollowUps: SessionFollowUps = {
  afterSignIn(method) {
    dispatch(showBioAuthScreen(false));
    const isEmail = method === 'email';
    // This condition and the one below exclude each other, so the registries are loaded once,
    // either before the offers or after the saved lists.
    if (!isEmail) dispatch(getAccountRegistries());
    dispatch(getOffersData());
    dispatch(getSavedLists());
    if (isEmail) dispatch(getAccountRegistries());
    dispatch(getCart());
    dispatch(getOrders());
    dispatch(findOrder());
    dispatch(recordSessionAuth(Date.now()));
    reloadSettings();
  },

  afterGuestSession() {
    dispatch(getCart());
    dispatch(findOrder());
    reloadSettings();
  },

  async afterAccountLoaded({ sscId, email }) {
    // An account that has just been loaded still exists, so a deletion noted as unfinished is
    // given up.
    giveUp(findUnfinished('delete account'));
    resumeLinking();
    tellUnseenOutcomes();
    if (sscId) await pushNotificationManager.handleUserLogin(sscId, email);
  },

  beforeSignOut: (reason) => pushNotificationManager.handleUserLogout(reason),

  afterSignOut: leaveCart,

  async afterDeletion() {
    dispatch(forgetActivity(AuthService.customerId ?? ''));
    // The removals run side by side. If one fails, the returned promise rejects, but the others
    // still go on.
    await Promise.all([
      AuthService.forgetLastCustomer(),
      Keychain.deleteItem(LocalStore.Credentials),
      pushNotificationManager.forgetUser(),
      deleteStatements(),
    ]);
  },

  clearShopper() {
    clearUserState(dispatch);
    leavePreview();
  },
};
