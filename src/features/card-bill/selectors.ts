/*
 * Reads the bankPayments slice, together with the card's account details, and turns it into what
 * the card bill screens show. Small selectors look up one card's entry with own, and the larger
 * ones build on them to format settings, payments, counts and error texts. Those that create new
 * objects or arrays use createSelector, so that unchanged input doesn't give a new reference. An
 * entry that hasn't been loaded is undefined, and each consumer here turns that into a fallback of
 * its own.
 */
import { createSelector } from '@reduxjs/toolkit';
import { UIMessages } from '@/core/constants/messages';
import { dayAsSent, getFormattedDate } from '@/core/dates/format';
import { reasonOf } from '@/core/errors/reason';
import { failedAnswerOf, type HttpErrorResponseModel } from '@/core/errors/requestError';
import { FormatUtility } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { CardAccountDetailsModel } from '@/features/card/accounts/models';
import { selectDetails } from '@/features/card/accounts/selectors';
import type { CardPayment } from './api';
import { paragraphsOf } from './auto-pay/disclosures';
import {
  AutoPaymentTypes,
  AutoPayStatus,
  type CardAutoPaymentConfigModel,
  CardFundingAccountModel,
  type CardPendingPaymentModel,
} from './models';

/**
 * The loading text stands in only for missing digits. Digits that are an empty string leave the
 * label at "VISA ending in ".
 */
const accountLabelOf = (details?: CardAccountDetailsModel) =>
  `VISA ending in ${details?.lastFourOfAccountNumbers ?? UIMessages.LOADING_TEXT}`;

// AutoPay
/** The settings as they are stored. They already contain the shopper's last change. */
export const selectAutoPaySettings = ({ bankPayments }: RootState, cardId: string) =>
  own(bankPayments.automaticPaymentConfig, cardId);

/** In dollars. Undefined if it isn't known. */
function amountOf(
  config?: CardAutoPaymentConfigModel,
  details?: CardAccountDetailsModel,
): number | undefined {
  // What will be paid depends on the type: the two balances come from the card's details, and only
  // a set amount comes from the settings. With MINIMUM and a paymentDueAmount of 35, the result is
  // 35, whatever amount the settings hold.
  const amounts: Record<string, number | null | undefined> = {
    [AutoPaymentTypes.FULL_BALANCE]: details?.balanceLastStatement,
    [AutoPaymentTypes.MINIMUM]: details?.paymentDueAmount,
    [AutoPaymentTypes.SET_AMOUNT]: config?.amount,
  };
  // An unknown type finds nothing, as inherited names don't count. Null becomes undefined, so
  // callers have one value to test for, while 0 remains a real amount.
  return own(amounts, config?.paymentType) ?? undefined;
}

/** The AutoPay settings, formatted for display. */
export const selectAutomaticPaymentConfig = createSelector(
  selectAutoPaySettings,
  selectDetails,
  (config, details) => {
    // Runs again only if the settings or the details have changed. The view can be built with
    // either missing: the amount is then undefined if its source is the missing one, and
    // showAmount is false.
    const amount = amountOf(config, details);
    return {
      accountLabel: accountLabelOf(details),
      status: config?.status,
      paymentType: Object.values(AutoPaymentTypes).find((type) => type === config?.paymentType),
      amount,
      fundingAccountDescription: config?.fundingAccountDescription,
      fundingAccountIdentifier: config?.fundingAccountIdentifier,
      fundingAccountType: config?.fundingAccountType,
      /** A negative amount means that the bank owes the customer money, so nothing will be paid. */
      showAmount: amount !== undefined && amount >= 0,
      warningMessage: config?.warningMessage ?? '',
    };
  },
);
/**
 * Derived from the selector's result, so a property added there appears here too.
 */
export type AutoPayConfigView = ReturnType<typeof selectAutomaticPaymentConfig>;

/**
 * Gives an empty string both for a card without settings and for settings without a warning.
 */
export const selectAutoPaymentWarningMessage = (state: RootState, cardId: string) =>
  selectAutoPaySettings(state, cardId)?.warningMessage ?? '';

/**
 * While the settings are unknown, the comparison is with undefined, so each selector made here
 * returns false.
 */
const hasStatus = (status: AutoPayStatus) => (state: RootState, cardId: string) =>
  selectAutoPaySettings(state, cardId)?.status === status;
export const selectHasAutoPaymentEnrolled = hasStatus(AutoPayStatus.ENROLLED);
export const selectHasAutoPaymentOnHold = hasStatus(AutoPayStatus.ON_HOLD);
export const selectAutoPayPendingStatus = hasStatus(AutoPayStatus.PENDING_ENROLLMENT);
/**
 * Not the opposite of selectHasAutoPay: before the settings have loaded, both are false. Use this
 * one where AutoPay must be known to be off.
 */
export const selectAutoPayIsOff = hasStatus(AutoPayStatus.NOT_ENROLLED);

/**
 * Being on hold or waiting for enrollment counts as having AutoPay. The payment count below relies
 * on this.
 */
export const selectHasAutoPay = (state: RootState, cardId: string) =>
  selectHasAutoPaymentEnrolled(state, cardId) ||
  selectHasAutoPaymentOnHold(state, cardId) ||
  selectAutoPayPendingStatus(state, cardId);

/**
 * Kept apart from the current settings, in a record that is filled by a request of its own.
 */
export const selectAutoPayChoices = ({ bankPayments }: RootState, cardId: string) =>
  own(bankPayments.automaticPaymentConfigNew, cardId);

// Scheduled payments
export const selectPendingPayments = ({ bankPayments }: RootState, cardId: string) =>
  own(bankPayments.pendingPayments, cardId);

/** The card's scheduled payment. There is at most one. */
export const selectPaymentMadeDetails = (state: RootState, cardId: string) =>
  selectPendingPayments(state, cardId)?.[0];

export const selectPendingPaymentDetails = createSelector(
  selectPaymentMadeDetails,
  selectDetails,
  (payment, details) => {
    // An empty list and a list that hasn't loaded both end here, so null alone doesn't prove that
    // nothing is scheduled.
    if (!payment) return null;
    return {
      accountLabel: accountLabelOf(details),
      amount: FormatUtility.toCurrency(payment.amount),
      deletable: payment.deletable,
      paymentAccountLabel: payment.fundingAccountDescription,
      paymentDate: getFormattedDate(payment.effectiveDate, 'MMMM D'),
      updatable: payment.updatable,
      fundingAccountIdentifier: payment.fundingAccountIdentifier,
    };
  },
);

/** The scheduled payment in the form in which payments are sent. */
export const selectScheduledPayment = createSelector(
  selectPaymentMadeDetails,
  (_: RootState, cardId: string) => cardId,
  (payment, cardId): CardPayment | undefined => {
    // The card id is an input of its own because a stored payment is filed under the id and the
    // result must carry it.
    if (!payment) return undefined;
    return {
      cardId,
      amount: payment.amount ?? 0,
      effectiveDate: dayAsSent(payment.effectiveDate),
      fundingAccount: CardFundingAccountModel({
        accountDescription: payment.fundingAccountDescription,
        fundingAccountIdentifier: payment.fundingAccountIdentifier,
      }),
    };
  },
);

/**
 * Amount and date stay as they are stored, unlike in selectPendingPaymentDetails, which formats
 * both for display.
 */
const itemOf = ({ amount, effectiveDate }: CardPendingPaymentModel) => ({
  amount,
  description: 'One-time Payment',
  date: effectiveDate,
});

/**
 * An unloaded list counts as empty. Since map creates a new array, the memoized selector is needed
 * to give the same one again for unchanged payments.
 */
export const selectPendingPaymentItems = createSelector(selectPendingPayments, (payments = []) =>
  payments.map(itemOf),
);

/** AutoPay counts as one payment, even while it is on hold. */
export const selectPendingPaymentsCount = (state: RootState, cardId: string) =>
  (selectPendingPayments(state, cardId)?.length ?? 0) + Number(selectHasAutoPay(state, cardId));
/**
 * Also false before anything has loaded, since the count is then 0 + 0.
 */
export const selectHasScheduledPayments = (state: RootState, cardId: string) =>
  selectPendingPaymentsCount(state, cardId) > 0;

// Bank accounts and responses
export const selectFundingAccounts = ({ bankPayments }: RootState) => bankPayments.fundingAccounts;
/**
 * The outer object is the stored answer of a verification, the inner one holds its texts by name.
 */
export const selectVerifyResponseMessage = ({ bankPayments }: RootState) =>
  bankPayments.messages.messages;
/**
 * Wrapping the text creates an object, so without memoization each call would return a new one and
 * make subscribed components render again.
 */
export const selectVerifyResponseMessageFormattedString = createSelector(
  selectVerifyResponseMessage,
  (messages) => ({ messageContent: paragraphsOf(messages) }),
);

// Pending operations
const flag =
  <Name extends keyof RootState['bankPayments']>(name: Name) =>
  ({ bankPayments }: RootState) =>
    bankPayments[name];
export const selectIsPendingAutoPaymentConfig = flag('isPendingAutoPaymentConfig');
export const selectIsPendingAutoPaymentConfigNew = flag('isPendingAutoPaymentConfigNew');
/**
 * Also true while a funding account is being deleted, because the slice uses the same flag for
 * both.
 */
export const selectIsPendingFundingAccounts = flag('isPendingFundingAccounts');
export const selectIsPendingSavingFundingAccount = flag('isPendingSavingFundingAccount');
export const selectIsPendingMakingPayment = flag('isPendingMakingPayment');
export const selectIsPendingPendingPayments = flag('isPendingPendingPayments');
export const selectIsPendingChangingPayment = flag('isPendingChangingPayment');
export const selectIsPendingCancelPendingPayment = flag('isPendingCancelPendingPayment');
export const selectIsPendingHoldingAutoPay = flag('isPendingHoldingAutoPay');
export const selectIsPendingCancelAutoPay = flag('isPendingCancelAutoPay');
/**
 * Each of these flags covers the verification as well as the submission of a change. They aren't
 * kept by card, so an action on one card counts for the others too.
 */
export const selectIsAnyAutoPayActionPending = ({ bankPayments }: RootState) =>
  bankPayments.isPendingManageAutoPay ||
  bankPayments.isPendingHoldingAutoPay ||
  bankPayments.isPendingCancelAutoPay ||
  bankPayments.isPendingSettingUpAutoPay;
/** Whether a payment or a change of AutoPay is being sent. */
export const selectIsSendingPayment = (state: RootState) =>
  selectIsPendingMakingPayment(state) ||
  selectIsPendingChangingPayment(state) ||
  selectIsAnyAutoPayActionPending(state);

// Errors
/** The error in the bank's own words, if it sent any. */
export function bankErrorText(error?: HttpErrorResponseModel | null): string | undefined {
  // Null means that the last attempt left no error, undefined that the card has no entry. Neither
  // gives a text.
  if (!error) return undefined;
  // The bank's title comes first, even if it is empty. Without one, an error with a status gets
  // the general text: a 500 with empty data reads "Something went wrong, Please try again later".
  // An error without a status is explained by reasonOf.
  return failedAnswerOf(error).title ?? (error.status ? UIMessages.GENERIC_ERROR : reasonOf(error));
}
export const selectMakeAPaymentError = ({ bankPayments }: RootState, cardId: string) =>
  bankErrorText(own(bankPayments.makeAPaymentError, cardId));
/**
 * Takes no card id, since funding accounts are stored once for all cards.
 */
export const selectSaveFundingAccountError = ({ bankPayments }: RootState) =>
  bankErrorText(bankPayments.saveFundingAccountError);
export const selectCancelPendingPaymentError = ({ bankPayments }: RootState, cardId: string) =>
  bankErrorText(own(bankPayments.cancelPendingPaymentError, cardId));
export const selectChangeAPaymentError = ({ bankPayments }: RootState, cardId: string) =>
  bankErrorText(own(bankPayments.changeAPaymentError, cardId));
/**
 * All AutoPay operations write to this one entry, so it holds the error of whichever was tried
 * last for the card.
 */
export const selectAutoPaymentError = ({ bankPayments }: RootState, cardId: string) =>
  bankErrorText(own(bankPayments.autoPayError, cardId));
