import { errorStringFormatter } from '@/core/errors/errorStringFormatter';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { AppAnalytics } from '@/core/reports/analytics';

const eventWithSeconds = (event: string) => (seconds: number) =>
  AppAnalytics.logEvent({ event, seconds_to_resolve: String(seconds) });

export const instantCreditApprovedTimeEvent = eventWithSeconds('instant_credit_approved_time');
export const instantCreditTimeoutTimeEvent = eventWithSeconds('instant_credit_timeout_time');

export const walletUnlinkMyCardErrorOnAccountDeleteEvent = (
  error: HttpErrorResponseModel,
  type: 'issuance_type_change' | 'unlink',
) =>
  AppAnalytics.logEvent({
    event: 'wallet_unlink_on_delete_error',
    error_message: `Error unlinking card - ${errorStringFormatter(error)}`,
    type,
  });

/** `screen_origin` names where the shopper came from. */
export const goToVisaLandingPageEvent = (screen_origin: string): void =>
  AppAnalytics.logEvent({ event: 'go_to_visa_landing_page', screen_origin });

/** `origin` names where the shopper began to link the card. */
export const walletConnectMyCardInitiatedEvent = (origin = ''): void =>
  AppAnalytics.logEvent({ event: 'wallet_connect_my_card_initiated', origin });
