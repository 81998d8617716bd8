import { AppAnalytics } from '@/core/reports/analytics';
import { logUserId } from '@/core/reports/crashLogger';
import { shopperChanged } from '@/core/store/shopper';
import type { AppDispatch, RootState, StoreServices } from '@/core/store/state';
import { Marketing } from '@/platform/marketing';

/** A customer has left: from now on nothing speaks of them, in the app or at an outside service. */
export function forgetCustomer(
  dispatch: AppDispatch,
  _getState: () => RootState,
  { sessionFollowUps }: StoreServices,
): void {
  logUserId();
  AppAnalytics.resetUserProperites();
  AppAnalytics.setUserProperty('sscid', '(not set)');
  Marketing.resetProfile();
  sessionFollowUps.clearShopper();
  dispatch(shopperChanged());
}
