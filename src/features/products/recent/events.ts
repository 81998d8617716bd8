/*
 * Reports a view_recently_viewed event with a product's name and origin.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const viewRecentlyViewedEvent = (product_name: string, origin: string): void =>
  AppAnalytics.logEvent({ event: 'view_recently_viewed', product_name, origin });
