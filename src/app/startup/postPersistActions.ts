import { tellInterruptedPassword } from '@/api/account/newPassword';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { finishSignOut } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { renewSession } from '@/api/session/renewSession';
import { setConnectionError } from '@/core/errors/slice';
import { getRemoteConfig } from '@/core/remote-config/fetch';
import { sleep } from '@/core/sleep';
import { load } from '@/core/store/refresh';
import { dispatch } from '@/core/store/store';
import { getCart } from '@/features/cart/operations';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { getContentPage, getPlpFilterContent } from '@/features/content/documents/operations';
import { getSettings, getVisaInfoSettings } from '@/features/content/settings/operations';
import { getNotificationPermissions } from '@/features/notifications/permission/operations';
import { getOrders } from '@/features/orders/operations';
import { findOrder } from '@/features/orders/placing/operations';
import { tellUnseenOrder } from '@/features/orders/placing/unseenOrder';
import { getRecentlyViewedProducts } from '@/features/products/recent/operations';
import { getAccountRegistries } from '@/features/registry/loading';
import { getSavedLists } from '@/features/saved-lists/operations';
import { getMenus, refreshCategoryDetails } from '@/features/search/categories/operations';
import { getStores } from '@/features/stores/operations';
import { getOffersData } from '@/features/wallet/offers/operations';

/** Loads what is the same for every shopper and needs no session. */
function loadShop(): void {
  getRemoteConfig();
  dispatch(load(getContentPage, { payload: ContentKeys.HOMEPAGE }));
  dispatch(load(getPlpFilterContent, undefined));
  dispatch(load(getStores, undefined));
  dispatch(refreshCategoryDetails());
}

/** Loads what needs a session, and the shopper's own data. */
function loadSessionData(): void {
  if (AuthService.isAuthenticated) {
    dispatch(load(getSettings, undefined));
    dispatch(load(getVisaInfoSettings, undefined));
    dispatch(findOrder());
    dispatch(load(getCart, undefined));
    dispatch(load(getMenus, undefined));
    if (AuthService.isCustomer) {
      dispatch(load(getSavedLists, undefined));
      dispatch(getOrders());
      dispatch(load(getAccountInfo, undefined));
      dispatch(load(getAccountRegistries, undefined));
      dispatch(load(getOffersData, undefined));
    }
  }
  dispatch(load(getRecentlyViewedProducts, undefined));
}

/**
 * Handles what the shopper had started when the app was closed. Doesn't wait for the network. The
 * sign-out comes last, because it ends the session that the others belong to.
 */
async function finishLastRun(): Promise<void> {
  await tellInterruptedPassword();
  tellUnseenOrder();
  await dispatch(finishSignOut);
}

/**
 * Loads the app's data after the stored state has been restored. Only waits for the session. Each
 * operation handles its own errors.
 */
export async function postPersistActions(): Promise<void> {
  loadShop();
  await finishLastRun();
  await authenticateUser();
  dispatch(getNotificationPermissions());
  loadSessionData();
}

/** Loads what couldn't be loaded during an outage. */
export function catchUp(): void {
  loadShop();
  loadSessionData();
}

/** In milliseconds. A lost session is usually replaced by a guest's at once. */
const PAUSE = 2_000;
/** The status of a request without a response. */
const NO_RESPONSE = 0;

let isOpeningSession = false;

/** Called when the app has no session. Requests one until it succeeds. */
export async function openMissingSession(status: number | undefined): Promise<void> {
  if (isOpeningSession) return;
  isOpeningSession = true;
  if (status === NO_RESPONSE) dispatch(setConnectionError());
  await sleep(PAUSE);
  if (!AuthService.isAuthenticated) await renewSession();
  isOpeningSession = false;
}
