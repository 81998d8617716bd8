import type { SessionFollowUps } from '@/api/session/followUps';
import { dispatch } from '@/core/store/store';
import { leaveCart } from '@/features/cart/filledCarts';
import { getCart } from '@/features/cart/operations';
import { getSettings } from '@/features/content/settings/operations';
import { pushNotificationManager } from '@/features/notifications/pushNotificationManager';
import { getOrders } from '@/features/orders/operations';
import { setOnWayForOrder } from '@/features/orders/slice';
import { getAccountRegistries } from '@/features/registry/operations';
import { getSavedLists } from '@/features/saved-lists/operations';
import { getOffersData } from '@/features/wallet/offers/operations';
import { recordSessionAuth, resetQuorvelVisaUrls } from '@/features/wallet/slice';
import { clearUserState } from './clearUserState';

/** What the features do when the session changes, in order. */
export const sessionFollowUps: SessionFollowUps = {
  afterSignIn(method) {
    const isEmail = method === 'email';
    if (!isEmail) dispatch(getAccountRegistries());
    dispatch(getOffersData());
    dispatch(getSavedLists());
    if (isEmail) dispatch(getAccountRegistries());
    dispatch(getCart());
    dispatch(getOrders());
    dispatch(recordSessionAuth(Date.now()));
  },

  afterGuestSession() {
    dispatch(getCart());
    // The clearing emptied the site's switches, which count as on while they are missing.
    dispatch(getSettings());
  },

  afterAccountLoaded: ({ sscId, email }) => pushNotificationManager.handleUserLogin(sscId, email),

  beforeSignOut: (reason) => pushNotificationManager.handleUserLogout(reason),

  afterSignOut(customerId) {
    leaveCart(customerId);
    dispatch(setOnWayForOrder(null));
    dispatch(recordSessionAuth(null));
  },

  clearShopper() {
    clearUserState(dispatch);
    dispatch(resetQuorvelVisaUrls());
  },
};
