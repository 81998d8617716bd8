import { change } from '@/api/http/change';
import { isRefusal } from '@/api/http/status';
import {
  allUnfinished,
  finish,
  noteUnfinished,
  type UnfinishedTask,
} from '@/api/session/unfinished';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { FormatUtility } from '@/core/format/money';
import type { OperationTools } from '@/core/store/operation';
import { type CardPayment, CardPaymentsApi } from '../api';
import { isSamePayment, toldByPage } from '../changes';
import { lateChangeError } from '../lateChanges';
import { CardPaymentMadeModel, type CardPendingPaymentModel } from '../models';

/** The message if it isn't known whether a payment was made. `payment` names it. */
export const doubtAbout = (payment: string) =>
  `We could not confirm your ${payment}. Please check your scheduled payments before you try again.`;

export const PAYMENT_IN_DOUBT = doubtAbout('payment');

/** For messages on other pages, where "payment" could also mean the payment of an order. */
export const billPaymentOf = (amount: number) =>
  `bill payment of ${FormatUtility.toCurrency(amount)}`;

export const ALREADY_PAID = 'A payment for this card is already scheduled.';

const TASK = 'pay card bill';

const paymentIn = ({ details }: UnfinishedTask) => details as CardPayment;

/** The last payment of each card, unless the shopper was already told what became of it. */
export const findUnfinishedPayments = () => allUnfinished(TASK).map(paymentIn);

const notesOf = (cardId: string) =>
  allUnfinished(TASK).filter((note) => paymentIn(note).cardId === cardId);

/** Call this when the app tells the shopper what became of the payment. */
export const finishPayment = (cardId: string): Promise<void> => finish(notesOf(cardId)[0]);

/**
 * Pays the card's bill, or finds out what became of a payment that was sent before the app was
 * closed. If the outcome isn't clear, nothing is sent for two minutes, not even another amount.
 */
export async function payOnce(
  payment: CardPayment,
  wasSent: boolean,
  tools: OperationTools,
): Promise<ServiceResult<CardPaymentMadeModel>> {
  const lateChange = wasSent ? undefined : lateChangeError(payment);
  if (lateChange) return lateChange;
  const { cardId } = payment;
  const [note] = notesOf(cardId);
  let refusal: ServiceResult<CardPaymentMadeModel> | undefined;

  async function send(): Promise<ServiceResult<CardPaymentMadeModel>> {
    if (wasSent) return { error: HttpErrorResponseModel() };
    await noteUnfinished(TASK, payment, notesOf(cardId));
    const result = await CardPaymentsApi.makePayment(payment);
    if (isRefusal(result.status)) refusal = result;
    return result.error
      ? result
      : { ...result, data: result.data ?? CardPaymentMadeModel(payment) };
  }

  const { data, error, status, asOf } = await change<
    CardPaymentMadeModel | CardPendingPaymentModel,
    CardPendingPaymentModel[]
  >(wasSent ? tools : toldByPage(tools), {
    what: ['pay card bill', cardId],
    send,
    read: (options) => CardPaymentsApi.getPendingPayments(cardId, options),
    // The bank accepts only one payment at a time, so any that is scheduled settles the outcome.
    find: ([scheduled]) => scheduled,
    waitsForLast: true,
    isUnique: true,
    sentAt: note?.startedAt,
    doubt: PAYMENT_IN_DOUBT,
  });
  if (!wasSent && !tools.hasLeft()) await finishPayment(cardId);
  if (!data) return { error, status, asOf };
  // The date can differ, because the bank moves payments to business days.
  if (!('amount' in data) || isSamePayment(payment, data)) {
    return { data: CardPaymentMadeModel(data), asOf };
  }
  return refusal ?? { error: HttpErrorResponseModel({ message: ALREADY_PAID }), asOf };
}
