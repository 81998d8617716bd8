/*
 * Logs that a popular filter was applied, with its filter string and its type.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const popularFilterAppliedEvent = (filterString: string, filterType: string): void =>
  AppAnalytics.logEvent({
    event: 'popular_filter_applied',
    filter_string: filterString,
    filter_type: filterType,
  });
