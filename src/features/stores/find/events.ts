/*
 * Reports a change of store to analytics, with its id.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const changeStoreEvent = (store_id: string): void =>
  AppAnalytics.logEvent({ event: 'change_store', store_id });
