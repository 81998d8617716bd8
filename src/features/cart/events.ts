/*
 * Reports what shoppers do with the cart, as events for analytics and for marketing. The simple
 * reports go straight to `AppAnalytics.logEvent`, while those about a cart line build their
 * payload with `lineEvent` and hand it to `sendEvent` as a callback. The marketing functions
 * instead copy chosen fields of the cart into the shape that `Marketing` takes. Nothing here keeps
 * state or returns a value to the caller, so the caller must pass in a cart that holds the line in
 * question.
 */
import { AppAnalytics } from '@/core/reports/analytics';
import { itemRecord, sendEvent } from '@/core/reports/events';
import { Marketing } from '@/platform/services/marketing';
import type { CartItemsModel, CartModel } from './models';
import type { AddToCartPayload, RegistryItem } from './requests';
import type { selectCartItemsDetails } from './selectors';

export const getCartErrorEvent = (error_message: string): void =>
  AppAnalytics.logEvent({ event: 'get_cart_error', error_message });

export const addToCartErrorEvent = (error_message: string, item_id: string): void =>
  AppAnalytics.logEvent({ event: 'add_to_cart_error', error_message, item_id });

export const addRegistryItemToCartEvent = (product_id: string): void =>
  AppAnalytics.logEvent({ event: 'add_registry_item_to_cart', product_id });

export const addRegistryItemToCartErrorEvent = (product_id: string, error_message: string): void =>
  AppAnalytics.logEvent({ event: 'add_registry_item_to_cart_error', product_id, error_message });

export const addProductSetToCart = (product_name: string): void =>
  AppAnalytics.logEvent({ event: 'add_product_set_to_cart', product_name });

export const giftCardQuickAddToCartEvent = (value: string, isGuest: boolean): void =>
  AppAnalytics.logEvent({
    event: 'gift_card_quick_add_to_cart',
    value,
    user_status: isGuest ? 'guest' : 'authenticated',
  });

export const resetCartEvent = (error_message: string): void =>
  AppAnalytics.logEvent({ event: 'reset_cart', error_message });

/**
 * The currency is set on the event and again on its item, after the spread, so it replaces a
 * currency that `itemRecord` may return.
 */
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
  // The payload's `itemId` is compared with the line's `sku`, not with the line's own id. If two
  // lines share a sku, the first one is reported.
  const line = items.find(({ sku }) => sku === itemId);
  if (line) sendEvent('addToCartAnalyticsEvent', () => lineEvent('add_to_cart', line));
  // This is logged even if no line matched above, so the delivery method is counted either way.
  AppAnalytics.logEvent({
    event: 'add_to_cart_delivery_method',
    delivery_method: addToCartType,
  });
}

export function removeFromCartAnalyticsEvent({ items }: CartModel, itemId: string): void {
  // Here `itemId` is the id of the line. Pass the cart from before the removal: in a cart without
  // the line, nothing is found and no event is sent.
  const line = items.find((one) => one.itemId === itemId);
  if (line) sendEvent('removeFromCartAnalyticsEvent', () => lineEvent('remove_from_cart', line));
}

/** Leaves out the recipient and the message of a gift card, as they are private. */
export function addedToCartMarketingEvent(
  { cartId, items, amountToApplyToPaymentMethod }: CartModel,
  product: AddToCartPayload | RegistryItem,
): void {
  // The null default lets `giftCardInfo` be taken out of products that lack it too. As `product`
  // is spread last, its own values win over the defaults.
  const { giftCardInfo: _, ...productAddedToCart } = { giftCardInfo: null, cartId, ...product };
  // The item count is the number of lines, so a single line with a quantity of 3 counts as 1. A
  // missing amount is sent as an empty string.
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

/** Leaves out the messages of gift cards, as they are private. */
export function startedCheckoutMarketingEvent(
  { items, itemNames, totalQuantity }: ReturnType<typeof selectCartItemsDetails>,
  orderTotal: string,
  email: string | null,
): void {
  // Fields are picked by name, so a field that is added to the cart's lines later isn't sent until
  // it is listed here.
  Marketing.startedCheckout({
    'Basket Gross Price': orderTotal,
    'Item Count': totalQuantity,
    Email: email ?? 'guest',
    line_items: items.map(({ imageUrl, itemId, name, productId, quantity, sku, unitPrice }) => ({
      imageUrl,
      itemId,
      name,
      productId,
      quantity,
      sku,
      unitPrice,
    })),
    Items: itemNames,
  });
}
