import type { FormerSession, SessionFollowUps } from '@/api/session/followUps';
import { dispatch } from '@/core/store/store';
import { getCart } from '@/features/cart/operations';
import { getCartId, getHasCartItems } from '@/features/cart/selectors';
import { takeoverCart } from '@/features/cart/takeover';
import { getSettings } from '@/features/content/settings/operations';
import { pushNotificationManager } from '@/features/notifications/pushNotificationManager';
import { getOrders } from '@/features/orders/operations';
import { setOnWayForOrder } from '@/features/orders/slice';
import { getAccountRegistries } from '@/features/registry/operations';
import { getSavedLists } from '@/features/saved-lists/operations';
import { getOffersData } from '@/features/wallet/offers/operations';
import { recordSessionAuth, resetQuorvelVisaUrls } from '@/features/wallet/slice';
import { clearUserState } from './clearUserState';

/** Moves the former session's cart into the present one; false when there was none to move. */
function takeCartOver({ state, customerId }: FormerSession, authed: boolean): boolean {
  const guestCartId = getCartId(state);
  if (!getHasCartItems(state) || !customerId || !guestCartId) return false;
  dispatch(takeoverCart({ authed, guestCartId, guestCustomerId: customerId }));
  return true;
}

/** What the features do when the session changes, in order. */
export const sessionFollowUps: SessionFollowUps = {
  afterSignIn({ method, former, shouldTakeoverCart }) {
    const isEmail = method === 'email';
    if (!isEmail) dispatch(getAccountRegistries());
    dispatch(getOffersData());
    dispatch(getSavedLists());
    if (isEmail) dispatch(getAccountRegistries());
    if (!shouldTakeoverCart || !takeCartOver(former, true)) {
      dispatch(getCart());
      dispatch(getOrders());
    }
    dispatch(recordSessionAuth(Date.now()));
  },

  afterGuestSession(former) {
    if (!takeCartOver(former, false)) dispatch(getCart());
    // The clearing emptied the site's switches, which count as on while they are missing.
    dispatch(getSettings());
  },

  afterAccountLoaded: ({ sscId, email }) => pushNotificationManager.handleUserLogin(sscId, email),

  beforeSignOut: (reason) => pushNotificationManager.handleUserLogout(reason),

  afterSignOut() {
    dispatch(setOnWayForOrder(null));
    dispatch(getCart());
    dispatch(recordSessionAuth(null));
    dispatch(getSettings());
  },

  afterAccountDeletion() {
    dispatch(setOnWayForOrder(null));
    dispatch(recordSessionAuth(null));
  },

  clearShopper() {
    clearUserState(dispatch);
    dispatch(resetQuorvelVisaUrls());
  },
};
