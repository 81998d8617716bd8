import { AppAnalytics } from '@/core/reports/analytics';

/** `origin` is the place in the app where the shopper opened the tracker. */
export const orderTrackerOpenEvent = (origin: string): void =>
  AppAnalytics.logEvent({ event: 'order_tracker_open', origin });

export const buyAgainProductFromOrderEvent = (product_name: string): void =>
  AppAnalytics.logEvent({ event: 'buy_again_online_order', product_name });

export type OrderType = 'online' | 'instore';

export const orderHistoryTabPressEvent = (name: OrderType): void =>
  AppAnalytics.logEvent({ event: 'order_history_tab_press', name });

export const viewOrderDetailsEvent = (type: OrderType): void =>
  AppAnalytics.logEvent({ event: 'view_order_details', type });

export const viewOrderReceiptEvent = (): void =>
  AppAnalytics.logEvent({ event: 'view_order_receipt' });
