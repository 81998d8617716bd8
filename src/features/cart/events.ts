import { AppAnalytics } from '@/core/reports/analytics';

export const getCartErrorEvent = (error_message: string): void =>
  AppAnalytics.logEvent({ event: 'get_cart_error', error_message });

export const addToCartErrorEvent = (error_message: string, item_id: string): void =>
  AppAnalytics.logEvent({ event: 'add_to_cart_error', error_message, item_id });
