import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { AppAnalytics, type EventRecord } from './analytics';
import { logNonFatal } from './crashLogger';

interface Line {
  sku: string;
  name: string;
  quantity: number;
  unitPrice: number | null;
  variantAttributes?: Record<string, string[] | undefined> | null;
}

interface Cart {
  items: Line[];
  orderTotal: number | null;
  paymentMethod?: { type?: string; cardData?: { cardType?: string } | null } | null;
}

interface PlacedOrder {
  number: string;
  orderTotal: number | null;
  items: Array<Line & { pickUpFromStoreId?: string | null; isSameDayDelivery?: boolean | null }>;
  paymentMethods: Array<{ type?: string | null }>;
}

const NOT_SET = '(not set)';

/**
 * Builds and sends an event. If building it throws, the error is logged with the builder's name.
 */
export function sendEvent(builder: string, build: () => EventRecord): void {
  try {
    AppAnalytics.logEvent(build());
  } catch (fault) {
    logNonFatal(fault, builder);
  }
}

/** Converts a line of a cart or order to the format that analytics expects. */
export function itemRecord({ variantAttributes, ...line }: Line) {
  const first = (attribute: string) => variantAttributes?.[attribute]?.[0];
  const brand = first('brand');
  return {
    item_id: first('bean') || line.sku,
    quantity: line.quantity,
    item_name: line.name,
    price: line.unitPrice,
    ...(brand && { item_brand: brand }),
    item_category: first('primaryCategory') ?? '',
    item_category2: first('shop') ?? '',
    item_category3: first('class') ?? '',
    item_category4: first('subclass') ?? '',
    item_category5: first('adRating') ?? '',
  };
}

export function addPaymentEvent(cart?: Cart | null): void {
  if (!cart) return;
  sendEvent('addPaymentEvent', () => ({
    event: 'add_payment_info',
    currency: 'USD',
    items: cart.items.map(itemRecord),
    value: cart.orderTotal,
    payment_type: cart.paymentMethod?.cardData?.cardType || cart.paymentMethod?.type,
  }));
}

export function addPaymentErrorEvent(error: HttpErrorResponseModel): void {
  sendEvent('addPaymentErrorEvent', () => ({
    event: 'add_payment_error',
    error_message: `${error.messageFromData} -- ${error.raw?.status}`,
  }));
}

export const checkoutChoosePaymentMethodEvent = (): void =>
  AppAnalytics.logEvent({ event: 'checkout_choose_payment_method' });

export const checkoutGiftCardOnlyEvent = (): void =>
  AppAnalytics.logEvent({ event: 'checkout_gift_card_only' });

export const openPreviewSheetEvent = (): void => AppAnalytics.logEvent({ event: 'preview_order' });

export const makePurchaseEvent = (order: PlacedOrder): EventRecord => ({
  event: 'purchase',
  currency: 'USD',
  items: order.items.map(itemRecord),
  transaction_id: order.number,
  value: order.orderTotal,
});

export function purchaseAnalyticsEvent(order?: PlacedOrder | null): void {
  if (order) sendEvent('purchaseAnalyticsEvent', () => makePurchaseEvent(order));
}

export function purchaseFulfillmentTypeEvent(order?: PlacedOrder | null): void {
  if (!order) return;
  sendEvent('purchaseFulfillmentTypeEvent', () => {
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
  sendEvent('submitOrderErrorEvent', () => ({
    event: 'submit_order_error',
    error_message: error?.messageFromData || NOT_SET,
    payment_method_type: paymentMethod?.type || NOT_SET,
    http_status_code: String(error?.status ?? NOT_SET),
    is_guest: String(isGuest),
  }));
}
