/*
 * Builds the analytics events for placed and failed orders and hands them to `sendEvent` as
 * callbacks. Without an order, the two purchase functions send nothing, whereas a failure is
 * reported even if its details are unknown.
 */
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import type { EventRecord } from '@/core/reports/analytics';
import { itemRecord, sendEvent } from '@/core/reports/events';
import type { OrderConfirmationModel } from './confirmation';

const NOT_SET = '(not set)';

export const makePurchaseEvent = (order: OrderConfirmationModel): EventRecord => ({
  event: 'purchase',
  currency: 'USD',
  items: order.items.map(itemRecord),
  transaction_id: order.number,
  value: order.orderTotal,
});

export function purchaseAnalyticsEvent(order?: OrderConfirmationModel | null): void {
  if (order) sendEvent('purchaseAnalyticsEvent', () => makePurchaseEvent(order));
}

export function purchaseFulfillmentTypeEvent(order?: OrderConfirmationModel | null): void {
  if (!order) return;
  sendEvent('purchaseFulfillmentTypeEvent', () => {
    // Of 3 items, let 1 name a store: 2 are left, and 2 < 3 sets `is_pick_up`. Those 2 decide the
    // other flags, so several can be true at once. With no items, all three are false.
    const delivered = order.items.filter((line) => !line.pickUpFromStoreId);
    return {
      event: 'purchase_fulfillment_type',
      is_pick_up: delivered.length < order.items.length,
      is_same_day: delivered.some((line) => line.isSameDayDelivery),
      is_ship: delivered.some((line) => !line.isSameDayDelivery),
      payment_method: order.paymentMethods
        .map(({ type }) => type)
        .filter(Boolean)
        .join(' + '),
    };
  });
}

export function submitOrderErrorEvent(
  error: HttpErrorResponseModel | undefined,
  paymentMethod: { type?: string | null } | null | undefined,
  isGuest: boolean,
): void {
  // `||` also replaces an empty message or type, but `??` keeps the status 0, which becomes "0".
  // The flag is sent as text too.
  sendEvent('submitOrderErrorEvent', () => ({
    event: 'submit_order_error',
    error_message: error?.messageFromData || NOT_SET,
    payment_method_type: paymentMethod?.type || NOT_SET,
    http_status_code: String(error?.status ?? NOT_SET),
    is_guest: String(isGuest),
  }));
}
