import { findUnfinished, finish, noteUnfinished, noteUnseen } from '@/api/session/unfinished';
import { formatOnPhone } from '@/core/dates/format';
import { ownDoubts } from '@/features/orders/placing/ordersInDoubt';
import { SystemAlert } from '@/platform/alerts';

const TASK = 'pay for order';

/**
 * Call this when the shopper starts to pay, and pass the note to `finish` before they may be charged. If
 * the phone ends the app in between, the next start says that nothing was ordered.
 */
export const notePayment = () => noteUnfinished(TASK);

/**
 * Call this when the app says that nothing was ordered. If the phone ends the app before the shopper
 * sees that, the next start says it again.
 */
export const noteUnseenFailure = () => noteUnseen(TASK);

/** Called when the app starts, or if Android has closed the payment sheet. */
export async function tellUnfinishedPayment(): Promise<void> {
  const note = findUnfinished(TASK);
  if (!note) return;
  // An order in doubt may have been charged. The app has its own message for it.
  if (ownDoubts().length === 0) {
    const day = formatOnPhone(new Date(note.startedAt), 'MMMM D');
    SystemAlert.show(
      'Payment not completed',
      `Your order of ${day} wasn’t placed, and nothing was charged. You can order again from your cart.`,
    );
  }
  await finish(note);
}
