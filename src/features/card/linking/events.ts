/*
 * Reports the steps, results and failures of linking and unlinking the card to analytics.
 * `plainEvent` and `errorEvent` run once, when the module loads, and return the functions that the
 * app calls later. Events with fields of their own call `AppAnalytics` directly.
 */
import { errorStringFormatter } from '@/core/errors/errorStringFormatter';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { AppAnalytics } from '@/core/reports/analytics';

/**
 * Fixes the event and the start of the message, and takes the error later. A message reads "Error
 * linking card - " followed by the formatted error.
 */
const errorEvent = (event: string, what: string) => (error: HttpErrorResponseModel) =>
  AppAnalytics.logEvent({ event, error_message: `${what} - ${errorStringFormatter(error)}` });

/**
 * The returned function ignores its arguments, so nothing from a caller gets into the event.
 */
const plainEvent = (event: string) => () => AppAnalytics.logEvent({ event });

/** `origin` is the place in the app where the shopper started to link the card. */
export const walletConnectMyCardInitiatedEvent = (origin = ''): void =>
  AppAnalytics.logEvent({ event: 'wallet_connect_my_card_initiated', origin });

export const verifyEnteredNameEvent = (action: 'continue' | 'edit'): void =>
  AppAnalytics.logEvent({ event: 'verify_entered_name', action });

export const dismissMiddleInitialReminderEvent = plainEvent('dismiss_middle_initial_reminder');

export const walletConnectMyCardCompleteEvent = plainEvent('wallet_connect_my_card_complete');
export const walletConnectMyCardErrorEvent = errorEvent(
  'wallet_connect_my_card_error',
  'Error linking card',
);

export const walletRetryConnectMyCardCompleteEvent = plainEvent(
  'wallet_retry_connect_my_card_complete',
);
/**
 * Has its own event and message, so a failed takeover can be told from a failed first attempt.
 */
export const walletConnectMyCardOverwriteErrorEvent = errorEvent(
  'wallet_connect_my_card_overwrite_error',
  'Error linking card w/ overwrite',
);

/**
 * The value is logged behind a prefix: "on" becomes "status: on".
 */
export const walletConnectMyCardEnableSecurityEvent = (value: string): void =>
  AppAnalytics.logEvent({
    event: 'wallet_connect_my_card_enable_security',
    status: `status: ${value}`,
  });

export const walletConnectMyCardExitEvent = plainEvent('wallet_connect_my_card_exit');

// Unlinking it

const UNLINKING_FAILED = 'Error unlinking card';

export const walletUnlinkMyCardCompleteEvent = plainEvent('wallet_unlink_my_card_complete');
export const walletUnlinkMyCardErrorEvent = errorEvent(
  'wallet_unlink_my_card_error',
  UNLINKING_FAILED,
);

/**
 * Written out because it needs `type` as well, while the functions from `errorEvent` take only the
 * error. The message starts like that of ordinary unlinking, so the event name tells them apart.
 */
export const walletUnlinkMyCardErrorOnAccountDeleteEvent = (
  error: HttpErrorResponseModel,
  type: 'issuance_type_change' | 'unlink',
) =>
  AppAnalytics.logEvent({
    event: 'wallet_unlink_on_delete_error',
    error_message: `${UNLINKING_FAILED} - ${errorStringFormatter(error)}`,
    type,
  });
