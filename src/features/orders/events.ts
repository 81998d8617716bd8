import { AppAnalytics } from '@/core/reports/analytics';

/** `origin` names where the shopper came from. */
export const orderTrackerOpenEvent = (origin: string): void =>
  AppAnalytics.logEvent({ event: 'order_tracker_open', origin });
