/*
 * Builds and logs the analytics events for a viewed product and for the outcome of a stock
 * notification form. Building the view event is separate from logging it, so its content can be
 * had without a report.
 */
import { errorStringFormatter } from '@/core/errors/errorStringFormatter';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { AppAnalytics } from '@/core/reports/analytics';
import { firstValue, masterVariant } from './attributes';
import type { ProductModel } from './models';

export function makeViewItemEvent(product: ProductModel) {
  // The id, brand, price and categories come from this variant. Without one, the first three are
  // undefined and the categories are empty strings.
  const master = masterVariant(product);
  // An empty, 0 or false "bean" falls back to the SKU because of the || below, whereas the
  // categories only replace null or undefined.
  const first = (name: string) => firstValue(master?.newAttributes, name);
  return {
    event: 'view_item',
    currency: 'USD',
    items: [
      {
        item_id: first('bean') || master?.sku,
        item_name: product.name,
        item_brand: first('brand'),
        price: master?.listPrice,
        item_category: first('primaryCategory') ?? '',
        item_category2: first('shop') ?? '',
        item_category3: first('class') ?? '',
        item_category4: first('subclass') ?? '',
        item_category5: first('adRating') ?? '',
      },
    ],
  };
}

export const viewItemAnalyticsEvent = (product: ProductModel): void =>
  AppAnalytics.logEvent(makeViewItemEvent(product));

export const inStockNotificationFormSubmittedEvent = (productId: string): void =>
  AppAnalytics.logEvent({ event: 'submit_notification_form_success', product_id: productId });

export const inStockNotificationFormSubmittedErrorEvent = (error: HttpErrorResponseModel): void =>
  AppAnalytics.logEvent({
    event: 'submit_notification_form_error',
    error_message: errorStringFormatter(error),
  });
