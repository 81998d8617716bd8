import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { setConnectionError } from '@/core/errors/slice';
import { sleep } from '@/core/format/sleep';
import { getRemoteConfig } from '@/core/remote-config/fetch';
import { dispatch, getState } from '@/core/store/store';
import { getCart } from '@/features/cart/operations';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { getContentPage, getPlpFilterContent } from '@/features/content/documents/operations';
import { getSettings, getVisaInfoSettings } from '@/features/content/settings/operations';
import { getNotificationPermissions } from '@/features/notifications/permission/operations';
import { getOrders } from '@/features/orders/operations';
import { findOrder } from '@/features/orders/placing/operations';
import { getRecentlyViewedProducts } from '@/features/products/recent/operations';
import { getAccountRegistries } from '@/features/registry/operations';
import { getSavedLists } from '@/features/saved-lists/operations';
import { getMenus, refreshCategoryDetails } from '@/features/search/categories/operations';
import { getStores } from '@/features/stores/data/operations';
import { getOffersData } from '@/features/wallet/offers/operations';

/** What every shopper sees. */
function loadShop(): void {
  getRemoteConfig();
  dispatch(getContentPage({ payload: ContentKeys.HOMEPAGE }));
  dispatch(getPlpFilterContent());
  dispatch(getStores());
  dispatch(refreshCategoryDetails());
}

/** What needs a session, and what belongs to this shopper. */
function loadSessionData(): void {
  if (AuthService.isAuthenticated) {
    const { cart, settings } = getState();
    // With a session that was opened just now, these are on their way already.
    if (!settings.isPending) dispatch(getSettings());
    dispatch(getVisaInfoSettings());
    dispatch(findOrder());
    if (!cart.isPendingAction.includes(getCart.typePrefix)) dispatch(getCart());
    dispatch(getMenus());
    if (AuthService.isCustomer) {
      dispatch(getSavedLists());
      dispatch(getOrders());
      dispatch(getAccountInfo());
      dispatch(getAccountRegistries());
      dispatch(getOffersData());
    }
  }
  dispatch(getRecentlyViewedProducts());
}

/**
 * The loads that follow the restored state, in their order. Only the session is waited for; each
 * operation keeps its own failure.
 */
export async function postPersistActions(): Promise<void> {
  loadShop();
  await authenticateUser();
  dispatch(getNotificationPermissions());
  loadSessionData();
}

const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 30_000;
const NO_ANSWER = 0;

let isCatchingUp = false;

/**
 * The phone is without a session: asks for one, more and more seldom, until there is one, and
 * loads then what was missed.
 */
export async function catchUp(status: unknown): Promise<void> {
  if (isCatchingUp) return;
  isCatchingUp = true;
  if (status === NO_ANSWER) dispatch(setConnectionError());
  await sleep(FIRST_PAUSE);
  const hasMissed = !AuthService.isAuthenticated;
  for (let pause = 2 * FIRST_PAUSE; !AuthService.isAuthenticated; pause *= 2) {
    await authenticateUser();
    if (!AuthService.isAuthenticated) await sleep(Math.min(pause, LONGEST_PAUSE));
  }
  isCatchingUp = false;
  if (hasMissed) {
    loadShop();
    loadSessionData();
  }
}
