/*
 * Reports two payment events of the checkout to analytics, by name and without further data.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const checkoutChoosePaymentMethodEvent = (): void =>
  AppAnalytics.logEvent({ event: 'checkout_choose_payment_method' });

export const checkoutGiftCardOnlyEvent = (): void =>
  AppAnalytics.logEvent({ event: 'checkout_gift_card_only' });
