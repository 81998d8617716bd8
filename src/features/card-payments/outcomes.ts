// Money that was sent is never sent again: when an answer is lost, the bank is asked what it holds.

import { askAgain, outcomeOf, uncertainChange } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { getFormattedDate } from '@/core/format/dates';
import { toCents } from '@/core/format/money';
import { watchShopper } from '@/core/store/session';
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
    getFormattedDate(held.effectiveDate, 'YYYY-MM-DD') === effectiveDate &&
    (!fundingAccount || held.fundingAccountIdentifier === fundingAccount.fundingAccountIdentifier);

/** Nothing when nobody can tell. */
async function paymentsToCome(cardId: string): Promise<CardPendingPaymentModel[] | undefined> {
  const { data } = await askAgain(() => CardPaymentsApi.getPendingPayments(cardId));
  return data;
}

const DOUBT =
  'We could not confirm your payment. Please check your scheduled payments before you try again.';

const inDoubt = { error: HttpErrorResponseModel({ raw: { data: { message: DOUBT } } }) };

type Pay = (payment: CardPayment) => Promise<ServiceResult<CardPaymentMadeModel>>;

/** Whether the bank lacks a payment that isn't found among those to come. */
type IsMissing = (payments: CardPendingPaymentModel[]) => boolean;
/** Any other may be the new one, moved to a day on which the bank works. */
const isNoneToCome: IsMissing = ({ length }) => length === 0;

/** The payment, if the bank has it; nothing, if it hasn't. */
async function lookUp(
  payment: CardPayment,
  isMissing: IsMissing,
): Promise<ServiceResult<CardPaymentMadeModel> | undefined> {
  const payments = await paymentsToCome(payment.cardId);
  const held = payments?.find(isPayment(payment));
  if (held) return { data: CardPaymentMadeModel(held) };
  return payments && isMissing(payments) ? undefined : inDoubt;
}

/**
 * After any failure the bank is asked whether it has the payment. After a refusal too: a phone sends
 * a request once more by itself when its connection breaks, and only the first is taken.
 */
const followed =
  (pay: Pay, isMissing: IsMissing): Pay =>
  async (payment) => {
    const { data, error } = await pay(payment);
    if (!error) return { data: data ?? CardPaymentMadeModel(payment) };
    const found = await lookUp(payment, isMissing);
    return found && (found.data || !isRefusal(error.status)) ? found : { error };
  };

const sendPayment = followed(CardPaymentsApi.makePayment, isNoneToCome);

/** Whose last payment for a card was neither taken nor refused: the bank may still get it. */
const doubts = new Map<string, ReturnType<typeof watchShopper>>();

/** After a payment without an answer, the next is sent only if the bank holds none. */
export const makePaymentOnce: Pay = async (payment) => {
  const { cardId } = payment;
  const hasLeft = doubts.get(cardId);
  if (hasLeft && !hasLeft()) {
    const found = await lookUp(payment, isNoneToCome);
    if (found) return found;
  }
  const result = await sendPayment(payment);
  if (result.error && !isRefusal(result.error.status)) doubts.set(cardId, watchShopper());
  else doubts.delete(cardId);
  return result;
};

export const changePaymentOnce = followed(CardPaymentsApi.changePayment, () => true);

const cancelled = uncertainChange(
  'We could not confirm that your payment was canceled. Please check your scheduled payments.',
);

/** Gives what is still to come. A refusal may mean that the payment has been made. */
export async function cancelPaymentOnce(
  cardId: string,
): Promise<ServiceResult<CardPendingPaymentModel[]>> {
  const { error } = await cancelled(CardPaymentsApi.cancelPendingPayment(cardId), async () => {
    const payments = await paymentsToCome(cardId);
    return payments && payments.length === 0;
  });
  return error ? { error } : { data: [] };
}

/** Gives the id of the account that is gone. */
export async function deleteFundingAccountOnce(id: string): Promise<ServiceResult<string>> {
  const { error } = await outcomeOf<unknown, CardFundingAccountModel[]>(
    CardPaymentsApi.deleteFundingAccount(id),
    CardPaymentsApi.getFundingAccounts,
    (accounts) => !accounts.some(({ fundingAccountIdentifier }) => fundingAccountIdentifier === id),
  );
  return error ? { error } : { data: id };
}

/** A change of AutoPay that counts as made when the bank's record says so. */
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
