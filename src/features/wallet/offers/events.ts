import { AppAnalytics } from '@/core/reports/analytics';

/** `origin` names where the shopper came from. */
export const viewOffersEvent = (origin: string): void =>
  AppAnalytics.logEvent({ event: 'view_offers', origin });
