import { AppAnalytics } from '@/core/reports/analytics';
import { itemRecord, sendEvent } from '@/core/reports/events';
import { Marketing } from '@/platform/marketing';
import type { AddToCartPayload } from './api';
import type { CartItemsModel, CartModel } from './models';

export const getCartErrorEvent = (error_message: string): void =>
  AppAnalytics.logEvent({ event: 'get_cart_error', error_message });

export const addToCartErrorEvent = (error_message: string, item_id: string): void =>
  AppAnalytics.logEvent({ event: 'add_to_cart_error', error_message, item_id });

const lineEvent = (event: string, line: CartItemsModel) => ({
  event,
  currency: 'USD',
  items: [{ ...itemRecord(line), currency: 'USD' }],
  value: line.price,
});

export function addToCartAnalyticsEvent(
  { items }: CartModel,
  { itemId, addToCartType }: AddToCartPayload,
): void {
  const line = items.find(({ sku }) => sku === itemId);
  if (line) sendEvent('addToCartAnalyticsEvent', () => lineEvent('add_to_cart', line));
  AppAnalytics.logEvent({
    event: 'add_to_cart_delivery_method',
    delivery_method: addToCartType,
  });
}

/** Who gets a gift card, and what is written on it, is not for the marketing service. */
export function addedToCartMarketingEvent(
  { items, amountToApplyToPaymentMethod }: CartModel,
  { giftCardInfo: _, ...productAddedToCart }: AddToCartPayload,
): void {
  Marketing.addedToCart({
    'Basket Gross Price': String(amountToApplyToPaymentMethod ?? ''),
    'Item Count': items.length,
    line_items: items.map(({ name, productId, price, imageUrl }) => ({
      productName: name,
      productId,
      price: price ?? '',
      productImageURL: imageUrl,
    })),
    items: items.map(({ name }) => name),
    productAddedToCart,
  });
}
