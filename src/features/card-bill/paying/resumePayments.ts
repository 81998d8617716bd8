import { takeUnseen } from '@/api/session/unfinished';
import { addToast, successToast } from '@/core/messages/toasts';
import { sleep } from '@/core/sleep';
import { dispatch, getState } from '@/core/store/store';
import { selectWalletIsLocked } from '@/features/wallet/session/selectors';
import { watchHands } from '@/ui/sheets/confirm';
import type { CardPayment } from '../api';
import { makePayment, selectPaymentIsInDoubt } from '../operations';
import { billPaymentOf, doubtAbout, findUnfinishedPayments, finishPayment } from './payOnce';

export const scheduledToast = (amount: number) =>
  successToast(`Your ${billPaymentOf(amount)} is scheduled.`);

function findOutcome(payload: CardPayment): void {
  const mayBeSomeoneElse = watchHands();
  const tell = (toast: ReturnType<typeof addToast>) => () => {
    if (mayBeSomeoneElse()) return;
    finishPayment(payload.cardId);
    dispatch(toast);
  };
  dispatch(
    makePayment({
      payload,
      wasSent: true,
      onSuccess: tell(scheduledToast(payload.amount)),
      onError: tell(addToast({ message: doubtAbout(billPaymentOf(payload.amount)), icon: 'info' })),
    }),
  );
}

/**
 * Tells the shopper what became of their last changes if the app was closed meanwhile. If the outcome
 * of a payment wasn't known yet, finds it out. While the wallet is locked, that would reveal the
 * payment, so it waits for the next call.
 */
export async function resumePayments(): Promise<void> {
  // The account is stored after this call. It contains whether the wallet can be locked.
  await sleep(0);
  if (selectWalletIsLocked(getState())) return;
  for (const message of takeUnseen('tell card outcome')) {
    dispatch(addToast({ message, icon: 'info' }));
  }
  for (const payment of findUnfinishedPayments()) {
    if (!selectPaymentIsInDoubt(getState(), payment.cardId)) findOutcome(payment);
  }
}
