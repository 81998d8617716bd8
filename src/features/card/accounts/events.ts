import { AuthService } from '@/api/session/AuthService';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { AppAnalytics } from '@/core/reports/analytics';
import { sendEvent } from '@/core/reports/events';

export const walletAuthSuccessEvent = (): void =>
  sendEvent('walletAuthSuccessEvent', () => ({
    event: 'wallet_auth_success_event',
    auth_type: AuthService.authProvider,
  }));

export const walletBioAuthAttemptEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_bio_auth_attempt' });

export const walletGetStatementErrorEvent = (error: HttpErrorResponseModel): void =>
  sendEvent('walletGetStatementErrorEvent', () => ({
    event: 'wallet_get_statement_error',
    error_message: error.messageFromData,
  }));

/** `path` is the place in the app where the shopper opened the search. */
export const walletViewMoreTransactionsEvent = (path: string): void =>
  AppAnalytics.logEvent({ event: 'wallet_view_more_transactions', path });

export const walletViewStatementsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_view_statements' });

export const walletViewVisaDetailsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_view_visa_details' });
