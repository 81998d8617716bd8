import { MAX_DOUBT } from '@/api/http/attempts';
import {
  allUnfinished,
  finish,
  noteUnfinished,
  type UnfinishedTask,
} from '@/api/session/unfinished';
import { type CardPayment, paymentBody } from './api';
import { type CheckedRequest, errorWith } from './asSeen';

const TASK = 'change card payment';

interface SentChange {
  cardId: string;
  /** The payment after the change. Empty if the change cancels it. */
  result: string;
}

const detailsOf = (note: UnfinishedTask) => note.details as SentChange;

const resultOf = (payment?: CardPayment) => (payment ? JSON.stringify(paymentBody(payment)) : '');

/** Whether the bank may still make the change. The phone's clock may have been set back. */
const isOpen = ({ startedAt }: UnfinishedTask) => Math.abs(Date.now() - startedAt) < MAX_DOUBT;

/**
 * Call this before a change is sent. Without a `payment`, it cancels the scheduled one. The phone keeps
 * the note, because the bank may also make the change after the app was closed.
 */
export async function noteChange(cardId: string, payment?: CardPayment): Promise<void> {
  const over = allUnfinished(TASK).filter((note) => !isOpen(note));
  await noteUnfinished(TASK, { cardId, result: resultOf(payment) }, over);
}

/**
 * Call this when the outcome of a change is known. If it was sent several times, the bank may still
 * receive the earlier requests.
 */
export function settleChange(cardId: string, payment?: CardPayment): Promise<void> {
  const settled = allUnfinished(TASK).find((note) => {
    const change = detailsOf(note);
    return change.cardId === cardId && change.result === resultOf(payment);
  });
  return finish(settled);
}

/**
 * Returns an error if the bank may still make an earlier change, which would then change or cancel
 * this payment: the bank identifies a scheduled payment only by its card.
 */
function lateChangeError(payment: CardPayment) {
  const canUndo = (note: UnfinishedTask) => {
    const change = detailsOf(note);
    return isOpen(note) && change.cardId === payment.cardId && change.result !== resultOf(payment);
  };
  return allUnfinished(TASK).some(canUndo)
    ? errorWith(
        'Nothing was sent, because the bank may still make an earlier change. Please try again in two minutes.',
      )
    : undefined;
}

/** Adds to the request's check that no earlier change can still undo the payment. */
export const checkedForLateChanges = (
  request: CheckedRequest<CardPayment>,
): CheckedRequest<CardPayment> => ({
  ...request,
  check: async () => lateChangeError(request.payload) ?? request.check?.(),
});
