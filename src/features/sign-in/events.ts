import { AppAnalytics } from '@/core/reports/analytics';

export const checkoutSignInEvent = (): void => AppAnalytics.logEvent({ event: 'checkout_sign_in' });

export const beginCheckoutEvent = (number_of_cart_items: number): void =>
  AppAnalytics.logEvent({ event: 'begin_checkout', number_of_cart_items });

export const beginCheckoutForceSignInEvent = (): void =>
  AppAnalytics.logEvent({ event: 'begin_checkout_force_sign_in' });
