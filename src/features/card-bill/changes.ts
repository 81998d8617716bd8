import { change } from '@/api/http/change';
import { dayAsSent } from '@/core/dates/format';
import type { ServiceResult } from '@/core/errors/requestError';
import { toCents } from '@/core/format/money';
import type { OperationTools } from '@/core/store/operation';
import { type BankAccountForm, type CardPayment, CardPaymentsApi } from './api';
import type { CardFundingAccountModel, CardPendingPaymentModel } from './models';

/** Drops the status, because slices ignore responses that are empty according to it. */
const withData = <Data>({ error, status, asOf }: ServiceResult, data: Data): ServiceResult<Data> =>
  error ? { error, status, asOf } : { data, asOf };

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

export async function sendChangedPayment(payment: CardPayment, tools: OperationTools) {
  const { cardId, effectiveDate } = payment;
  const result = await change<unknown, CardPendingPaymentModel[]>(tools, {
    what: ['scheduled payment', cardId],
    value: payment,
    send: () => CardPaymentsApi.changePayment(payment),
    read: (options) => CardPaymentsApi.getPendingPayments(cardId, options),
    find: ([scheduled]) =>
      scheduled &&
      isSamePayment(payment, scheduled) &&
      dayAsSent(scheduled.effectiveDate) === effectiveDate,
  });
  return withData(result, true);
}

/** Returns the remaining scheduled payments. */
export async function sendCancellation(cardId: string, tools: OperationTools) {
  const result = await change<unknown, CardPendingPaymentModel[]>(tools, {
    // Without a `value`, because the next payment may be the same as the canceled one.
    what: ['scheduled payment', cardId],
    send: () => CardPaymentsApi.cancelPendingPayment(cardId),
    read: (options) => CardPaymentsApi.getPendingPayments(cardId, options),
    find: (payments) => payments.length === 0,
    // If the bank finds no payment to cancel, it may already have been made.
    isUnique: false,
    doubt:
      'We could not confirm that your payment was canceled. Please check your scheduled payments.',
  });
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
