/*
 * Logs presses in the account tab to analytics.
 */
import { AppAnalytics } from '@/core/reports/analytics';

/**
 * `AccountRow` passes its `rowName` here, which can differ from the visible title.
 */
export const accountRowPressEvent = (row_name: string): void =>
  AppAnalytics.logEvent({ event: 'account_row_press', row_name });

export const accountWalletRowPressEvent = (row_name: string): void =>
  AppAnalytics.logEvent({ event: 'account_wallet_row_press', row_name });

export const openCustomerSupportRowEvent = (): void =>
  AppAnalytics.logEvent({ event: 'open_customer_support_row' });
