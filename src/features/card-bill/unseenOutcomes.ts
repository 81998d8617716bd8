import { withRetries } from '@/api/http/withRetries';
import {
  allInterrupted,
  allUnfinished,
  finishWhenSeen,
  interruptionMessage,
  noteUnfinished,
  type UnfinishedTask,
} from '@/api/session/unfinished';
import { getFormattedDate } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import { addToast, type ToastIconName } from '@/core/messages/toasts';
import { sleep } from '@/core/sleep';
import { dispatch, getState } from '@/core/store/store';
import { selectWalletIsLocked } from '@/features/wallet/session/selectors';
import { watchHands } from '@/ui/sheets/confirm';
import { type CardPayment, CardPaymentsApi } from './api';
import { isSamePayment } from './changes';

const PAYMENT = 'pay card bill';
const AUTO_PAY = 'change AutoPay';

/** A payment to schedule, also in place of the scheduled one. Any other change only names its card. */
type CardChange = CardPayment | { cardId: string };

const changeIn = ({ details }: UnfinishedTask) => details as CardChange;

/** Resolves to the new note, then those of the card's earlier changes, which may still be in doubt. */
async function noteChange(
  task: typeof PAYMENT | typeof AUTO_PAY,
  change: CardChange,
): Promise<UnfinishedTask[]> {
  const former = allUnfinished(task).filter((note) => changeIn(note).cardId === change.cardId);
  return [await noteUnfinished(task, change, []), ...former];
}

/**
 * Call this when the shopper pays the card's bill, or changes or cancels the scheduled payment. Pass the
 * notes to `finishWhenSeen` when the app tells the outcome. If the phone ends the app before the shopper
 * sees it, the next start mentions the payment.
 */
export const notePayment = (change: CardChange) => noteChange(PAYMENT, change);

/** Like `notePayment`, for a change of AutoPay. */
export const noteAutoPay = (cardId: string) => noteChange(AUTO_PAY, { cardId });

/** For messages on other pages, where "payment" could also mean the payment of an order. */
export const billPaymentOf = (amount: number) =>
  `bill payment of ${FormatUtility.toCurrency(amount)}`;

/** Two attempts at the same change have the same message. */
const toastOnce = (message: string, icon: ToastIconName = 'info') =>
  addToast({ id: message, message, icon });

/** Returns a toast whose message is true whatever the bank has done since. */
async function outcomeOf(change: CardChange) {
  const advice = 'Please check your scheduled payments and transactions.';
  if (!('amount' in change)) return toastOnce(interruptionMessage('bill payment', advice));
  const payment = billPaymentOf(change.amount);
  const { data } = await withRetries(() =>
    CardPaymentsApi.getPendingPayments(change.cardId, { inBackground: true }),
  );
  const scheduled = data?.find((one) => isSamePayment(change, one));
  if (!scheduled) return toastOnce(interruptionMessage(payment, advice));
  const day = getFormattedDate(scheduled.effectiveDate, 'MMMM D');
  return toastOnce(`Your ${payment} is scheduled for ${day}.`, 'success');
}

/**
 * Mentions the changes whose outcome the shopper hasn't seen, because the phone has ended the app. While
 * the wallet is locked, that would reveal them, so it waits for the next call.
 */
export async function tellUnseenOutcomes(): Promise<void> {
  // The account is stored after this call. It contains whether the wallet can be locked.
  await sleep(0);
  if (selectWalletIsLocked(getState())) return;
  for (const note of allInterrupted(AUTO_PAY)) {
    finishWhenSeen(note);
    dispatch(
      toastOnce(interruptionMessage('change of AutoPay', 'Please check your AutoPay settings.')),
    );
  }
  const mayBeSomeoneElse = watchHands();
  for (const note of allInterrupted(PAYMENT)) {
    const toast = await outcomeOf(changeIn(note));
    if (mayBeSomeoneElse()) return;
    // This function may have been called again meanwhile.
    if (!allInterrupted(PAYMENT).includes(note)) continue;
    finishWhenSeen(note);
    dispatch(toast);
  }
}
