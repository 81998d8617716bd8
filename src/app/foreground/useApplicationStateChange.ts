import { useEffect } from 'react';
import { getAccountInfo } from '@/api/account/operations';
import { AuthService } from '@/api/session/AuthService';
import { renewSession } from '@/api/session/renewSession';
import { isDev } from '@/core/config/buildEnvironment';
import { getRemoteConfig } from '@/core/remote-config/fetch';
import { logNonFatal } from '@/core/reports/crashLogger';
import { refresh } from '@/core/store/refresh';
import { dispatch } from '@/core/store/store';
import { getCart } from '@/features/cart/operations';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { getContentPage, getPlpFilterContent } from '@/features/content/documents/operations';
import { requestUserPermission } from '@/features/notifications/permission/permissions';
import { getAccountRegistries } from '@/features/registry/loading';
import { getSavedLists } from '@/features/saved-lists/operations';
import { startLocationServices } from '@/features/stores/location/location';
import { getOffersData } from '@/features/wallet/offers/operations';
import { AppState } from '@/platform/appState';
import { EventBus } from '@/platform/eventBus';

function reloadShopperData(returnedAt: number) {
  startLocationServices();
  // Notifications may be allowed in the phone's settings now, and the push token may have changed.
  requestUserPermission().catch((error) => logNonFatal(error, 'requestUserPermission'));
  dispatch(getCart());
  getRemoteConfig();
  if (!AuthService.isCustomer) return;
  dispatch(refresh(getSavedLists, undefined, returnedAt));
  dispatch(refresh(getAccountInfo, undefined, returnedAt));
  dispatch(refresh(getAccountRegistries, undefined, returnedAt));
  dispatch(refresh(getOffersData, undefined, returnedAt));
}

function reloadContent() {
  dispatch(getContentPage({ payload: ContentKeys.HOMEPAGE }));
  dispatch(getPlpFilterContent());
}

/**
 * Reloads data when the app returns to the foreground. How much depends on how long it was in the
 * background. The page in front reloads its own data (see `useRefreshWhenShown`).
 */
function refreshAfter(minutes: number): void {
  const returnedAt = Date.now();
  if (minutes > 1) reloadShopperData(returnedAt);
  if (minutes > 10) reloadContent();
  renewSession();
  if (minutes < 5) return;
  // Wait for the wallet, which may lock now. Its hidden pages must not load anything.
  setTimeout(() => EventBus.emit('data:outdated', returnedAt));
}

export function useApplicationStateChange(): void {
  useEffect(() => {
    // In development, a second counts as a minute, so that this is easier to try out.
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
