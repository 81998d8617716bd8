import { change } from '@/api/http/change';
import { isRefusal } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import { type CardPayment, CardPaymentsApi } from '../api';
import { isSamePayment, toldByPage } from '../changes';
import { CardPaymentMadeModel, type CardPendingPaymentModel } from '../models';

export const PAYMENT_IN_DOUBT =
  'We could not confirm your payment. Please check your scheduled payments and transactions before you try again.';

export const ALREADY_PAID = 'A payment for this card is already scheduled.';

/**
 * Pays the card's bill. If the outcome isn't clear, nothing is sent for two minutes, not even another
 * amount.
 */
export async function payOnce(
  payment: CardPayment,
  tools: OperationTools,
): Promise<ServiceResult<CardPaymentMadeModel>> {
  const { cardId } = payment;
  let refusal: ServiceResult<CardPaymentMadeModel> | undefined;

  async function send(): Promise<ServiceResult<CardPaymentMadeModel>> {
    const result = await CardPaymentsApi.makePayment(payment);
    if (isRefusal(result.status)) refusal = result;
    return result.error
      ? result
      : { ...result, data: result.data ?? CardPaymentMadeModel(payment) };
  }

  const { data, error, status, asOf } = await change<
    CardPaymentMadeModel | CardPendingPaymentModel,
    CardPendingPaymentModel[]
  >(toldByPage(tools), {
    what: ['pay card bill', cardId],
    send,
    read: (options) => CardPaymentsApi.getPendingPayments(cardId, options),
    // The bank accepts only one payment at a time, so any that is scheduled settles the outcome.
    find: ([scheduled]) => scheduled,
    waitsForLast: true,
    isUnique: true,
    doubt: PAYMENT_IN_DOUBT,
  });
  if (!data) return { error, status, asOf };
  // The date can differ, because the bank moves payments to business days.
  if (!('amount' in data) || isSamePayment(payment, data)) {
    return { data: CardPaymentMadeModel(data), asOf };
  }
  return refusal ?? { error: HttpErrorResponseModel({ message: ALREADY_PAID }), asOf };
}
