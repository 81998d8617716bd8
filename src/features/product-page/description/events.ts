/*
 * Reports to analytics that a product's details were viewed, by product name.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const viewProductDetailsEvent = (product_name: string): void =>
  AppAnalytics.logEvent({ event: 'view_product_details', product_name });
