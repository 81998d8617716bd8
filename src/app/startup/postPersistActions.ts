import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { getRemoteConfig } from '@/core/remote-config/fetch';
import { dispatch } from '@/core/store/store';
import { getCart } from '@/features/cart/operations';
import {
  getContentPage,
  getPlpFilterContent,
  getSettings,
  getVisaInfoSettings,
} from '@/features/content/operations';
import { getNotificationPermissions } from '@/features/notifications/operations';
import { requestNotificationPermissions } from '@/features/notifications/permissions';
import { getOrders } from '@/features/orders/operations';
import { getRecentlyViewedProducts } from '@/features/products/recent/operations';
import { getAccountRegistries } from '@/features/registry/operations';
import { getSavedLists } from '@/features/saved-lists/operations';
import { getMenus, refreshCategoryDetails } from '@/features/search/categories/operations';
import { getStores } from '@/features/stores/data/operations';
import { getOffersData } from '@/features/wallet/offers/operations';

/**
 * The loads that follow the restored state, in their order. Only the session is waited for; each
 * operation keeps its own failure.
 */
export async function postPersistActions(): Promise<void> {
  getRemoteConfig();
  dispatch(getContentPage({ payload: 'Homepage' }));
  dispatch(getPlpFilterContent());
  dispatch(getStores());
  dispatch(refreshCategoryDetails());

  await authenticateUser();

  requestNotificationPermissions();
  dispatch(getNotificationPermissions());
  if (AuthService.isAuthenticated) {
    dispatch(getSettings());
    dispatch(getVisaInfoSettings());
    dispatch(getCart());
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
