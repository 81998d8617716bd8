import { own } from '@/core/records/own';
import { selectRouteStartAClaim } from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';

/**
 * Returns the page to start a claim for a protected order. The order may have its own; otherwise
 * this fills in the general address from remote config.
 */
export function selectOrderRouteClaimUrl(state: RootState, orderNumber: string): string {
  const order = own(state.orders.orderDetails, orderNumber);
  if (!order) return '';
  const { number, customerInformation, routeInformation } = order;
  if (routeInformation.claimURL) return routeInformation.claimURL;
  const { email } = customerInformation;
  if (!email || !number) return '';
  return selectRouteStartAClaim(state)
    .replace('{{email}}', () => encodeURIComponent(email).replace('%40', '@'))
    .replace('{{orderNumber}}', () => encodeURIComponent(number));
}
