import { AppAnalytics } from '@/core/reports/analytics';

/** Reports how the shopper answered the offer of enhanced security. */
export const enhancedSecuritySheetPromptEvent = (
  action: 'confirm' | 'deny' | 'dismiss sheet',
): void => AppAnalytics.logEvent({ event: 'enhanced_security_sheet_prompt_event', action });

export const walletBioAuthAttemptEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_bio_auth_attempt' });
