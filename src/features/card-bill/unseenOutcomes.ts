import { withRetries } from '@/api/http/withRetries';
import {
  allInterrupted,
  allUnfinished,
  finishWhenSeen,
  noteUnfinished,
  type UnfinishedTask,
  untold,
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
const AUTO_PAY = 'tell card outcome';

/** A payment to schedule, also in place of the scheduled one. Only the card for any other change. */
type Errand = CardPayment | { cardId: string };

const errandOf = ({ details }: UnfinishedTask) => details as Errand;

/** Resolves to the new note, then those of the card's earlier errands, which may still be in doubt. */
async function noteErrand(
  task: typeof PAYMENT | typeof AUTO_PAY,
  errand: Errand,
): Promise<UnfinishedTask[]> {
  const former = allUnfinished(task).filter((note) => errandOf(note).cardId === errand.cardId);
  return [await noteUnfinished(task, errand, []), ...former];
}

/**
 * Call this when the shopper pays the card's bill, or changes or cancels the scheduled payment. Pass the
 * notes to `finishWhenSeen` when the app tells the outcome. If the phone ends the app before the shopper
 * sees it, the next start mentions the payment.
 */
export const notePayment = (errand: Errand) => noteErrand(PAYMENT, errand);

/** Like `notePayment`, for a change of AutoPay. */
export const noteAutoPay = (cardId: string) => noteErrand(AUTO_PAY, { cardId });

/** For messages on other pages, where "payment" could also mean the payment of an order. */
export const billPaymentOf = (amount: number) =>
  `bill payment of ${FormatUtility.toCurrency(amount)}`;

/** Two attempts at the same change have the same message. */
const toastOnce = (message: string, icon: ToastIconName = 'info') =>
  addToast({ id: message, message, icon });

/** Returns a message that is true whatever the bank has done since. */
async function outcomeOf(errand: Errand) {
  const isPayment = 'amount' in errand;
  const { data = [] } = isPayment
    ? await withRetries(() =>
        CardPaymentsApi.getPendingPayments(errand.cardId, { inBackground: true }),
      )
    : {};
  const scheduled = data.find((one) => isPayment && isSamePayment(errand, one));
  const name = isPayment ? billPaymentOf(errand.amount) : 'request to cancel a bill payment';
  return scheduled
    ? toastOnce(
        `Your ${name} is scheduled for ${getFormattedDate(scheduled.effectiveDate, 'MMMM D')}.`,
        'success',
      )
    : toastOnce(untold(name, 'Please check your scheduled payments.'));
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
    dispatch(toastOnce(untold('change of AutoPay', 'Please check your AutoPay settings.')));
  }
  const mayBeSomeoneElse = watchHands();
  for (const note of allInterrupted(PAYMENT)) {
    const toast = await outcomeOf(errandOf(note));
    if (mayBeSomeoneElse()) return;
    // This function may have been called again meanwhile.
    if (!allInterrupted(PAYMENT).includes(note)) continue;
    finishWhenSeen(note);
    dispatch(toast);
  }
}
