/*
 * Names the analytics events of the card's settings and fixes the fields that each one carries, so
 * that callers pass values only.
 */
import { AppAnalytics } from '@/core/reports/analytics';
import type { CardLockStatusOptions } from '../accounts/models';

export const accountEnableDigitalRewardsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'account_enable_digital_rewards' });

export const accountEnablePhysicalRewardsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'account_enable_physical_rewards' });

/**
 * The parameter is in snake case because the shorthand property turns its name into the field name
 * of the logged event; renaming it would rename the field in analytics.
 */
export const lockVisaCardToggleEvent = (new_status: CardLockStatusOptions): void =>
  AppAnalytics.logEvent({ event: 'lock_visa_card_toggle', new_status });

export const visaSettingsEnhancedSecurityToggleEvent = (status: boolean): void =>
  AppAnalytics.logEvent({ event: 'visa_settings_enhanced_security_toggle', status });

export const visaAddAuthUserEvent = (): void =>
  AppAnalytics.logEvent({ event: 'visa_add_auth_user' });

export const visaDeleteAuthUserEvent = (): void =>
  AppAnalytics.logEvent({ event: 'visa_delete_auth_user' });

/** `action` is the name of the pressed row. */
export const walletVisaSettingsActionEvent = (action: string): void =>
  AppAnalytics.logEvent({ event: 'wallet_visa_settings_action', action });
