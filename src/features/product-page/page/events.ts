/*
 * Builds the product page's reports: one to analytics for a return to the top, one to marketing
 * for a viewed product.
 */
import { FormatUtility } from '@/core/format/money';
import { AppAnalytics } from '@/core/reports/analytics';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { Marketing } from '@/platform/services/marketing';

export const scrollToTopPdpEvent = (): void => AppAnalytics.logEvent({ event: 'pdp_back_to_top' });

/** Tells the marketing service which product the shopper is viewing. */
export function viewedProductEvent({ id, name, priceInfo }: ProductDetails, pictureUrl = ''): void {
  // The retail prices are sent as formatted text, but the sale price as a plain number: a
  // `minSale` of 80 goes out as 80. A product that isn't on sale sends an empty string.
  const { maxRetail, minRetail, minSale, onSale } = priceInfo;
  Marketing.viewedProduct({
    'Product ID': id,
    'Product Name': name,
    'Product Image URL': pictureUrl,
    'Original Max Price': FormatUtility.toCurrency(maxRetail),
    'Original Min Price': FormatUtility.toCurrency(minRetail),
    'Sale Price': onSale ? minSale : '',
  });
}
