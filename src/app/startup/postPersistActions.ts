import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { setConnectionError } from '@/core/errors/slice';
import { getRemoteConfig } from '@/core/remote-config/fetch';
import { sleep } from '@/core/sleep';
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
import { getStores } from '@/features/stores/operations';
import { getOffersData } from '@/features/wallet/offers/operations';

/** Loads what is the same for every shopper and needs no session. */
function loadShop(): void {
  getRemoteConfig();
  dispatch(getContentPage({ payload: ContentKeys.HOMEPAGE }));
  dispatch(getPlpFilterContent());
  dispatch(getStores());
  dispatch(refreshCategoryDetails());
}

/** Loads what needs a session, and the shopper's own data. */
function loadSessionData(): void {
  if (AuthService.isAuthenticated) {
    const { cart, settings } = getState();
    // If the session was only just opened, these are already being loaded.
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
 * Loads the app's data after the stored state has been restored. Only waits for the session. Each
 * operation handles its own errors.
 */
export async function postPersistActions(): Promise<void> {
  loadShop();
  await authenticateUser();
  dispatch(getNotificationPermissions());
  loadSessionData();
}

// In milliseconds
const FIRST_PAUSE = 2_000;
const MAX_PAUSE = 30_000;
/** The status of a request without a response. */
const NO_RESPONSE = 0;

let isCatchingUp = false;

/**
 * Called when the app has no session. Requests one with increasing pauses until it succeeds, then
 * loads the data that couldn't be loaded without it.
 */
export async function catchUp(status: number | undefined): Promise<void> {
  if (isCatchingUp) return;
  isCatchingUp = true;
  if (status === NO_RESPONSE) dispatch(setConnectionError());
  await sleep(FIRST_PAUSE);
  const hasMissed = !AuthService.isAuthenticated;
  for (let pause = 2 * FIRST_PAUSE; !AuthService.isAuthenticated; pause *= 2) {
    await authenticateUser();
    if (!AuthService.isAuthenticated) await sleep(Math.min(pause, MAX_PAUSE));
  }
  isCatchingUp = false;
  if (hasMissed) {
    loadShop();
    loadSessionData();
  }
}
