/*
 * Defines the analytics events for card payments, bank accounts and AutoPay as ready-made
 * functions. Events without data go straight to `AppAnalytics.logEvent`, while those that carry
 * data go through `sendEvent` with a function that builds them. Nothing is logged when the module
 * loads: callers report a step by calling the matching function, and failures also need the
 * request's error.
 */
import { errorStringFormatter } from '@/core/errors/errorStringFormatter';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { AppAnalytics } from '@/core/reports/analytics';
import { sendEvent } from '@/core/reports/events';

/**
 * Fixes the event's name and returns a function without parameters, so callers can't add data to
 * it.
 */
const plain = (event: string) => (): void => AppAnalytics.logEvent({ event });

/**
 * Takes two names: `builder` repeats the name of the exported constant and `event` is what gets
 * logged. Nothing ties `builder` to the constant, so both have to be renamed together. The error
 * is turned into text inside the function given to `sendEvent`, not before that call.
 */
const failure =
  (builder: string, event: string) =>
  (error: HttpErrorResponseModel): void =>
    sendEvent(builder, () => ({ event, error_message: errorStringFormatter(error) }));

// Payments
export const walletMakeAPaymentInitiatedEvent = plain('wallet_make_a_payment_initiated');
export const walletMakeAPaymentCompleteEvent = plain('wallet_make_a_payment_complete');
export const walletMakeAPaymentErrorEvent = failure(
  'walletMakeAPaymentErrorEvent',
  'wallet_make_a_payment_error',
);
export const walletChangeAPaymentCompleteEvent = plain('wallet_change_a_payment_complete');
export const walletChangeAPaymentErrorEvent = failure(
  'walletChangeAPaymentErrorEvent',
  'wallet_change_a_payment_error',
);
/**
 * Cancelling a payment has no "complete" in its name, unlike making or changing one.
 */
export const walletCancelPaymentEvent = plain('wallet_cancel_payment');
export const walletCancelPaymentErrorEvent = failure(
  'walletCancelPaymentErrorEvent',
  'wallet_cancel_payment_error',
);
/**
 * Reading the scheduled payment has only a failure event here; there is none for success.
 */
export const walletGetPendingPaymentErrorEvent = failure(
  'walletGetPendingPaymentErrorEvent',
  'wallet_get_pending_payment_error',
);
export const walletViewPaymentDetailsEvent = plain('wallet_view_payment_details');

// Bank accounts
export const walletAccountAddFundingAccountEvent = plain('wallet_account_add_funding_account');
/**
 * The logged name is not the constant's name in snake case: it says `make_payment`, without the
 * "a". Look events up by their string, since the two can't be derived from each other.
 */
export const walletMakeAPaymentAddFundingAccountEvent = plain(
  'wallet_make_payment_add_funding_account',
);
/**
 * Both ways of adding an account above share this one failure event, so it doesn't tell from which
 * of them the shopper came.
 */
export const walletAddFundingAccountErrorEvent = failure(
  'walletAddFundingAccountErrorEvent',
  'wallet_add_funding_account_error',
);
export const walletDeleteFundingAccountEvent = plain('wallet_delete_funding_account');
export const walletDeleteFundingAccountErrorEvent = failure(
  'walletDeleteFundingAccountErrorEvent',
  'wallet_delete_funding_account_error',
);
export const walletGetFundingAccountsErrorEvent = failure(
  'walletGetFundingAccountsErrorEvent',
  'wallet_get_funding_accounts_error',
);

// AutoPay
export const autoPayFlowStartedEvent = plain('wallet_autopay_setup_start');
/**
 * "Manage" in the constants is `edit` in the logged names, here and in the verify and submit
 * events further down.
 */
export const manageAutoPayFlowStartedEvent = plain('wallet_autopay_edit_start');
export const walletViewAutoPayDetailsEvent = plain('wallet_view_autopay_details');
export const walletGetAutoPaymentErrorEvent = failure(
  'walletGetAutoPaymentErrorEvent',
  'wallet_get_auto_payment_error',
);
/**
 * Unlike the other reads in this module, loading the options for new AutoPay reports success as
 * well as failure.
 */
export const getAutomaticPaymentConfigNewCompleteEvent = plain(
  'get_auto_payment_config_new_complete',
);
export const getAutomaticPaymentConfigNewErrorEvent = failure(
  'getAutomaticPaymentConfigNewErrorEvent',
  'get_auto_payment_config_new_error',
);

/**
 * Setting up, editing, holding and cancelling AutoPay each have the same four events: complete and
 * error for the verify step, then complete and error for the submit step.
 */
export const walletsetUpAutoPayVerifyCompleteEvent = plain('wallet_setup_autopay_verify_complete');
export const walletsetUpAutoPayVerifyErrorEvent = failure(
  'walletsetUpAutoPayVerifyErrorEvent',
  'wallet_setup_autopay_verify_error',
);
/**
 * The only success event with data, so it can't use `plain`. The parameter's name is also the name
 * of the logged field, because of the shorthand property: renaming it would change the event. A
 * null method is passed on as null.
 */
export const walletsetUpAutoPaySubmitCompleteEvent = (paymentmethod: string | null): void =>
  sendEvent('walletsetUpAutoPaySubmitCompleteEvent', () => ({
    event: 'wallet_setup_autopay_submit_complete',
    paymentmethod,
  }));
export const walletsetUpAutoPaySubmitErrorEvent = failure(
  'walletsetUpAutoPaySubmitErrorEvent',
  'wallet_setup_autopay_submit_error',
);

export const walletManageAutoPayVerifyCompleteEvent = plain('wallet_autopay_edit_verify_complete');
export const walletManageAutoPayVerifyErrorEvent = failure(
  'walletManageAutoPayVerifyErrorEvent',
  'wallet_autopay_edit_verify_error',
);
export const walletManageAutoPaySubmitCompleteEvent = plain('wallet_autopay_edit_submit_complete');
export const walletManageAutoPaySubmitErrorEvent = failure(
  'walletManageAutoPaySubmitErrorEvent',
  'wallet_autopay_edit_submit_error',
);

export const walletHoldAutoPayVerifyCompleteEvent = plain('wallet_hold_autopay_verify_complete');
export const walletHoldAutoPayVerifyErrorEvent = failure(
  'walletHoldAutoPayVerifyErrorEvent',
  'wallet_hold_autopay_verify_error',
);
export const walletHoldAutoPaySubmitCompleteEvent = plain('wallet_hold_autopay_submit_complete');
export const walletHoldAutoPaySubmitErrorEvent = failure(
  'walletHoldAutoPaySubmitErrorEvent',
  'wallet_hold_autopay_submit_error',
);

/**
 * Separate from `walletCancelPaymentEvent`, which is about a single scheduled payment and not
 * about AutoPay.
 */
export const walletCancelAutoPayVerifyCompleteEvent = plain(
  'wallet_cancel_autopay_verify_complete',
);
export const walletCancelAutoPayVerifyErrorEvent = failure(
  'walletCancelAutoPayVerifyErrorEvent',
  'wallet_cancel_autopay_verify_error',
);
export const walletCancelAutoPaySubmitCompleteEvent = plain(
  'wallet_cancel_autopay_submit_complete',
);
export const walletCancelAutoPaySubmitErrorEvent = failure(
  'walletCancelAutoPaySubmitErrorEvent',
  'wallet_cancel_autopay_submit_error',
);
