/*
 * Reports to analytics that a product was opened from the recommender row with the given name.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const viewProductFromRecommenderModule = (product_name: string, module_name: string): void =>
  AppAnalytics.logEvent({
    event: 'view_product_from_recommender_module',
    product_name,
    module_name,
  });
