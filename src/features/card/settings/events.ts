import { AppAnalytics } from '@/core/reports/analytics';

/** `action` names the row that was pressed. */
export const walletVisaSettingsActionEvent = (action: string): void =>
  AppAnalytics.logEvent({ event: 'wallet_visa_settings_action', action });
