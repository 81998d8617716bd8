/*
 * Logs the `toggle_visa_account` event, with no further data, through `AppAnalytics`.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const walletToggleCardAccountEvent = (): void =>
  AppAnalytics.logEvent({ event: 'toggle_visa_account' });
