import { useEffect } from 'react';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { isDev } from '@/core/config/buildEnvironment';
import { getRemoteConfig } from '@/core/remote-config/fetch';
import { logNonFatal } from '@/core/reports/crashLogger';
import { dispatch } from '@/core/store/store';
import { getCart } from '@/features/cart/operations';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { getContentPage, getPlpFilterContent } from '@/features/content/documents/operations';
import { requestUserPermission } from '@/features/notifications/permission/permissions';
import { getAccountRegistries } from '@/features/registry/operations';
import { getSavedLists } from '@/features/saved-lists/operations';
import { startLocationServices } from '@/features/stores/data/location';
import { getOffersData } from '@/features/wallet/offers/operations';
import { AppState } from '@/platform/appState';

function reloadShopperData() {
  startLocationServices();
  // The phone's settings may allow by now what they forbade, and it may have a new push address.
  requestUserPermission().catch((error) => logNonFatal(error, 'requestUserPermission'));
  dispatch(getCart());
  getRemoteConfig();
  if (!AuthService.isCustomer) return;
  dispatch(getSavedLists());
  dispatch(getAccountInfo());
  dispatch(getAccountRegistries());
  dispatch(getOffersData());
}

function reloadContent() {
  dispatch(getContentPage({ payload: ContentKeys.HOMEPAGE }));
  dispatch(getPlpFilterContent());
}

/** Back from the background: what is reloaded depends on how long the shopper was away. */
async function refreshAfter(minutes: number): Promise<void> {
  const { isExpired } = AuthService;
  // With an expired session the reloads would all be refused.
  if (isExpired) await authenticateUser();
  if (minutes > 1) reloadShopperData();
  if (minutes > 10) reloadContent();
  if (!isExpired) authenticateUser();
}

export function useApplicationStateChange(): void {
  useEffect(() => {
    // Nobody who tries the app in development waits that long.
    const minute = isDev() ? 1_000 : 60_000;
    let lastState = AppState.current();
    let lastChange = Date.now();
    return AppState.onChange((state) => {
      if (state === lastState) return;
      const now = Date.now();
      if (lastState !== 'inactive' && state === 'active') refreshAfter((now - lastChange) / minute);
      lastState = state;
      lastChange = now;
    });
  }, []);
}
