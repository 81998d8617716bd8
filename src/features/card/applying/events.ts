import { AppAnalytics } from '@/core/reports/analytics';

const eventWithSeconds = (event: string) => (seconds: number) =>
  AppAnalytics.logEvent({ event, seconds_to_resolve: String(seconds) });

/** `screen_origin` is the place in the app where the shopper opened the page. */
export const goToVisaLandingPageEvent = (screen_origin: string): void =>
  AppAnalytics.logEvent({ event: 'go_to_visa_landing_page', screen_origin });

/** `screen_origin` is the place in the app where the shopper opened the card's page. */
export const applyForCreditCardEvent = (screen_origin?: string): void =>
  AppAnalytics.logEvent({ event: 'apply_for_quorvel_credit_card', screen_origin });

export const instantCreditApprovedTimeEvent = eventWithSeconds('instant_credit_approved_time');
export const instantCreditTimeoutTimeEvent = eventWithSeconds('instant_credit_timeout_time');
