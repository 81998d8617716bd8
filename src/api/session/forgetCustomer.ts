import { AppAnalytics } from '@/core/reports/analytics';
import { logUserId } from '@/core/reports/crashLogger';
import { shopperForgotten } from '@/core/store/shopper';
import type { AppDispatch, RootState, StoreServices } from '@/core/store/state';
import { Marketing } from '@/platform/services/marketing';

/**
 * Removes all data about a customer from the store, and their identity from crash reports,
 * analytics and marketing.
 */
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
  dispatch(shopperForgotten('customer'));
}
