import { type Change, change } from '@/api/http/change';
import { dayAsSent } from '@/core/dates/format';
import type { ServiceResult } from '@/core/errors/requestError';
import { toCents } from '@/core/format/money';
import type { OperationTools } from '@/core/store/operation';
import { type BankAccountForm, type CardPayment, CardPaymentsApi } from './api';
import { noteChange, settleChange } from './lateChanges';
import type { CardFundingAccountModel, CardPendingPaymentModel } from './models';
import { selectScheduledPayment } from './selectors';

/** Drops the status, because slices ignore responses that are empty according to it. */
export const withData = <Data>(
  { error, status, asOf }: ServiceResult,
  data: Data,
): ServiceResult<Data> => (error ? { error, status, asOf } : { data, asOf });

/** For changes whose pages tell the shopper about a doubt themselves, so that no toast repeats it. */
export const toldByPage = (tools: OperationTools): OperationTools => ({
  ...tools,
  tellDoubt: () => tools.tellDoubt(''),
});

/** Whether both would take the same amount from the same bank account. */
export const isSamePayment = (
  { amount, fundingAccount }: CardPayment,
  scheduled: CardPendingPaymentModel,
): boolean =>
  toCents(scheduled.amount ?? 0) === toCents(amount) &&
  (!fundingAccount ||
    scheduled.fundingAccountIdentifier === fundingAccount.fundingAccountIdentifier);

type ScheduledChange = Change<unknown, CardPendingPaymentModel[]>;

/** Changes a card's scheduled payment to `payment`, or cancels it if that is undefined. */
async function changeScheduled(
  cardId: string,
  payment: CardPayment | undefined,
  details: Pick<ScheduledChange, 'send' | 'find' | 'isUnique' | 'doubt'>,
  tools: OperationTools,
) {
  const result = await change<unknown, CardPendingPaymentModel[]>(tools, {
    ...details,
    what: ['scheduled payment', cardId],
    // None for a cancellation, because the next payment may be the same as the canceled one.
    value: payment,
    read: (options) => CardPaymentsApi.getPendingPayments(cardId, options),
    async send() {
      await noteChange(cardId, payment);
      return details.send();
    },
  });
  await settleChange(cardId, payment);
  return result;
}

export async function sendChangedPayment(payment: CardPayment, tools: OperationTools) {
  const { cardId, effectiveDate } = payment;
  const dayBefore = selectScheduledPayment(tools.getState(), cardId)?.effectiveDate;
  const details = {
    send: () => CardPaymentsApi.changePayment(payment),
    find([scheduled]: CardPendingPaymentModel[]) {
      if (!scheduled || !isSamePayment(payment, scheduled)) return false;
      const day = dayAsSent(scheduled.effectiveDate);
      // The bank moves payments to business days, so any new day is the result of the change.
      return day === effectiveDate || day !== dayBefore;
    },
  };
  return withData(await changeScheduled(cardId, payment, details, tools), true);
}

const CANCELLATION_IN_DOUBT =
  'We could not confirm that your payment was canceled. Please check your scheduled payments and transactions.';

/** Returns the remaining scheduled payments. */
export async function sendCancellation(cardId: string, tools: OperationTools) {
  const details = {
    send: () => CardPaymentsApi.cancelPendingPayment(cardId),
    find: (payments: CardPendingPaymentModel[]) => payments.length === 0,
    // If the bank finds no payment to cancel, it may already have processed the payment.
    isUnique: false,
    doubt: CANCELLATION_IN_DOUBT,
  };
  const result = await changeScheduled(cardId, undefined, details, tools);
  return withData<CardPendingPaymentModel[]>(result, []);
}

/** The ids of the accounts that were added. None of them is the result of another attempt. */
const addedIds = new Set<string>();

/** The bank would accept the same account twice, and lists only its last digits. */
export async function saveAccount(form: BankAccountForm, tools: OperationTools) {
  const result = await change<CardFundingAccountModel, CardFundingAccountModel[]>(tools, {
    what: ['add bank account', form],
    send: () => CardPaymentsApi.saveFundingAccount(form),
    read: CardPaymentsApi.getFundingAccounts,
    find: (accounts, before = []) => {
      const others = before.map((account) => account.fundingAccountIdentifier);
      return accounts.find(
        ({ fundingAccountIdentifier: id }) => !others.includes(id) && !addedIds.has(id),
      );
    },
    readsFirst: true,
    waitsForLast: true,
  });
  if (result.data) addedIds.add(result.data.fundingAccountIdentifier);
  return result;
}

/** Returns the id of the deleted account. */
export async function deleteAccount(id: string, tools: OperationTools) {
  const result = await change<unknown, CardFundingAccountModel[]>(tools, {
    what: ['delete bank account', id],
    send: () => CardPaymentsApi.deleteFundingAccount(id),
    read: CardPaymentsApi.getFundingAccounts,
    find: (accounts) => !accounts.some((account) => account.fundingAccountIdentifier === id),
  });
  return withData(result, id);
}
