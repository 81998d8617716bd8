import { AppAnalytics } from '@/core/reports/analytics';

export const viewCustomerQuestionsEvent = (productId: string): void =>
  AppAnalytics.logEvent({ event: 'view_customer_questions', productId });

export const viewProductReviewsEvent = (product_name: string): void =>
  AppAnalytics.logEvent({ event: 'view_product_reviews', product_name });
