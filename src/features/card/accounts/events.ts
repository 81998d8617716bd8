import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { AppAnalytics } from '@/core/reports/analytics';
import { sendEvent } from '@/core/reports/events';

export const walletGetStatementErrorEvent = (error: HttpErrorResponseModel): void =>
  sendEvent('walletGetStatementErrorEvent', () => ({
    event: 'wallet_get_statement_error',
    error_message: error.messageFromData,
  }));

export const walletViewStatementsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_view_statements' });

export const walletViewVisaDetailsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_view_visa_details' });
