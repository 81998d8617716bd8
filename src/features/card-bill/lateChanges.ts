import { MAX_DOUBT } from '@/api/http/attempts';
import { watchShopper } from '@/core/store/shopperChange';
import { type CardPayment, paymentBody } from './api';
import { errorWith } from './asSeen';

/** A change of a card's scheduled payment that was sent to the bank. */
interface SentChange {
  cardId: string;
  /** The payment after the change. Empty if the change cancels it. */
  result: string;
  /** In epoch milliseconds. */
  sentAt: number;
  /** Whether another shopper has taken over since. */
  hasLeft: () => boolean;
}

/** Changes that the bank may still make, newest first. */
const unsettled: SentChange[] = [];

const resultOf = (payment?: CardPayment) => (payment ? JSON.stringify(paymentBody(payment)) : '');

/** Call this when a change is sent. Without a `payment`, it cancels the scheduled one. */
export function noteChange(cardId: string, payment?: CardPayment): void {
  const result = resultOf(payment);
  unsettled.unshift({ cardId, result, sentAt: Date.now(), hasLeft: watchShopper() });
}

/**
 * Call this when the outcome of a change is known. If it was sent several times, the bank may still
 * receive the earlier requests.
 */
export function settleChange(cardId: string, payment?: CardPayment): void {
  const result = resultOf(payment);
  const at = unsettled.findIndex((one) => one.cardId === cardId && one.result === result);
  if (at >= 0) unsettled.splice(at, 1);
}

/**
 * Returns an error if the bank may still make an earlier change, which would then change or cancel
 * this payment: the bank identifies a scheduled payment only by its card.
 */
export function lateChangeError(payment: CardPayment) {
  const canUndo = ({ cardId, result, sentAt, hasLeft }: SentChange) =>
    cardId === payment.cardId &&
    result !== resultOf(payment) &&
    Date.now() < sentAt + MAX_DOUBT &&
    !hasLeft();
  return unsettled.some(canUndo)
    ? errorWith(
        'Nothing was sent, because your last change may still be made. Please try again in two minutes.',
      )
    : undefined;
}
