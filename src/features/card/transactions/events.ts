import { AppAnalytics } from '@/core/reports/analytics';

/** Without a date, the shopper has removed the date filter. */
export const walletSearchTransactionsByDateEvent = (date?: string): void =>
  AppAnalytics.logEvent({ event: 'wallet_transaction_search', date });

export const walletViewTransactionsDetailsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_view_transaction_details' });
