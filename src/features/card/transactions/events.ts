import { AppAnalytics } from '@/core/reports/analytics';

/** Without a date, the shopper has removed the date filter. */
export const walletSearchTransactionsByDateEvent = (date?: string): void =>
  AppAnalytics.logEvent({ event: 'wallet_transaction_search', date });

export const walletViewTransactionsDetailsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_view_transaction_details' });

/** `path` is the place in the app where the shopper opened the search. */
export const walletViewMoreTransactionsEvent = (path: string): void =>
  AppAnalytics.logEvent({ event: 'wallet_view_more_transactions', path });
