// These functions never send a payment twice. If a response is lost, they ask the bank whether it
// received the payment.

import { outcomeOf, uncertainChange, withRetries } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import { dayAsSent } from '@/core/dates/format';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { toCents } from '@/core/format/money';
import { watchShopper } from '@/core/store/shopperChange';
import { type AutoPayRequest, type CardPayment, CardPaymentsApi } from './api';
import {
  AutoPayStatus,
  type CardAutoPaymentConfigModel,
  type CardFundingAccountModel,
  CardPaymentMadeModel,
  type CardPendingPaymentModel,
} from './models';

const isPayment =
  ({ amount, effectiveDate, fundingAccount }: CardPayment) =>
  (held: CardPendingPaymentModel) =>
    held.amount !== null &&
    toCents(held.amount) === toCents(amount) &&
    dayAsSent(held.effectiveDate) === effectiveDate &&
    (!fundingAccount || held.fundingAccountIdentifier === fundingAccount.fundingAccountIdentifier);

/** Undefined if the bank doesn't respond. */
async function readScheduledPayments(
  cardId: string,
): Promise<CardPendingPaymentModel[] | undefined> {
  const { data } = await withRetries(() => CardPaymentsApi.getPendingPayments(cardId));
  return data;
}

const DOUBT =
  'We could not confirm your payment. Please check your scheduled payments before you try again.';

const inDoubt = { error: HttpErrorResponseModel({ raw: { data: { message: DOUBT } } }) };

type Pay = (payment: CardPayment) => Promise<ServiceResult<CardPaymentMadeModel>>;

/**
 * Whether the scheduled payments prove that the bank didn't receive a payment that isn't among
 * them.
 */
type IsMissing = (payments: CardPendingPaymentModel[]) => boolean;
/**
 * If there is any other payment, it may be the new one with a different date, because the bank
 * moves payments to business days.
 */
const hasNoPayments: IsMissing = ({ length }) => length === 0;

/**
 * Returns the payment if the bank has it, and undefined if it doesn't. Returns an error if that
 * isn't certain.
 */
async function lookUp(
  payment: CardPayment,
  isMissing: IsMissing,
): Promise<ServiceResult<CardPaymentMadeModel> | undefined> {
  const payments = await readScheduledPayments(payment.cardId);
  const held = payments?.find(isPayment(payment));
  if (held) return { data: CardPaymentMadeModel(held) };
  return payments && isMissing(payments) ? undefined : inDoubt;
}

/**
 * Checks after every failure whether the bank has the payment, even if it was refused. When the
 * connection breaks, phones send a request again by themselves, and the bank accepts only the first
 * one.
 */
const withLookUp =
  (pay: Pay, isMissing: IsMissing): Pay =>
  async (payment) => {
    const { data, error } = await pay(payment);
    if (!error) return { data: data ?? CardPaymentMadeModel(payment) };
    const found = await lookUp(payment, isMissing);
    return found && (found.data || !isRefusal(error.status)) ? found : { error };
  };

const sendPayment = withLookUp(CardPaymentsApi.makePayment, hasNoPayments);

/** The cards whose last payment has an unknown result. The bank may still receive it. */
const uncertainPayments = new Map<string, ReturnType<typeof watchShopper>>();

/**
 * If the result of the last payment is unknown, sends the next one only if the bank has no
 * scheduled payment.
 */
export const makePaymentOnce: Pay = async (payment) => {
  const { cardId } = payment;
  const hasLeft = uncertainPayments.get(cardId);
  if (hasLeft && !hasLeft()) {
    const found = await lookUp(payment, hasNoPayments);
    if (found) return found;
  }
  const result = await sendPayment(payment);
  if (result.error && !isRefusal(result.error.status))
    uncertainPayments.set(cardId, watchShopper());
  else uncertainPayments.delete(cardId);
  return result;
};

export const changePaymentOnce = withLookUp(CardPaymentsApi.changePayment, () => true);

const cancelled = uncertainChange(
  'We could not confirm that your payment was canceled. Please check your scheduled payments.',
);

/**
 * Returns the remaining scheduled payments. If the bank refuses to cancel, the payment may already
 * have been made.
 */
export async function cancelPaymentOnce(
  cardId: string,
): Promise<ServiceResult<CardPendingPaymentModel[]>> {
  const { error } = await cancelled(CardPaymentsApi.cancelPendingPayment(cardId), async () => {
    const payments = await readScheduledPayments(cardId);
    return payments && payments.length === 0;
  });
  return error ? { error } : { data: [] };
}

/** Returns the id of the deleted account. */
export async function deleteFundingAccountOnce(id: string): Promise<ServiceResult<string>> {
  const { error } = await outcomeOf<unknown, CardFundingAccountModel[]>(
    CardPaymentsApi.deleteFundingAccount(id),
    CardPaymentsApi.getFundingAccounts,
    (accounts) => !accounts.some(({ fundingAccountIdentifier }) => fundingAccountIdentifier === id),
  );
  return error ? { error } : { data: id };
}

/** Changes AutoPay. If the response is lost, checks whether the bank's settings have changed. */
const submitOnce = (
  change: Promise<ServiceResult>,
  cardId: string,
  isMade: (config: CardAutoPaymentConfigModel) => boolean,
) =>
  outcomeOf(
    change,
    () => CardPaymentsApi.getAutomaticPaymentConfig(cardId),
    (config): unknown => (isMade(config) ? config : undefined),
  );

export const submitAutoPayOnce = (request: AutoPayRequest) =>
  submitOnce(CardPaymentsApi.submitAutoPay(request), request.cardId, (config) => {
    const isSameAmount =
      request.paymentType !== 'SET_AMOUNT' ||
      toCents(config.amount ?? 0) === toCents(request.amount);
    return (
      config.status !== AutoPayStatus.NOT_ENROLLED &&
      config.paymentType === request.paymentType &&
      config.fundingAccountIdentifier === request.fundingAccountIdentifier &&
      isSameAmount
    );
  });

export const holdAutoPayOnce = (cardId: string) =>
  submitOnce(
    CardPaymentsApi.putAutoPayOnHoldSubmit(cardId),
    cardId,
    ({ status }) => status === AutoPayStatus.ON_HOLD,
  );

export const cancelAutoPayOnce = (cardId: string) =>
  submitOnce(
    CardPaymentsApi.cancelAutoPaySubmit(cardId),
    cardId,
    ({ status }) => status === AutoPayStatus.NOT_ENROLLED,
  );
