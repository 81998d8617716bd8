import { AppAnalytics } from '@/core/reports/analytics';

/** `action` is the name of the pressed row. */
export const walletVisaSettingsActionEvent = (action: string): void =>
  AppAnalytics.logEvent({ event: 'wallet_visa_settings_action', action });
