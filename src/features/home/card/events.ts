/*
 * Reports to analytics what the shopper chose in the onboarding sheet.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const onboardingVisaSheetPromptEvent = (
  action: 'dismiss' | 'connect my card' | 'apply for visa',
): void => AppAnalytics.logEvent({ event: 'onboarding_visa_sheet', action });
