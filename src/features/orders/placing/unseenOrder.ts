import {
  allInterrupted,
  findUnfinished,
  finishWhenSeen,
  interruptionMessage,
  noteUnfinished,
  type UnfinishedTask,
} from '@/api/session/unfinished';
import { SystemAlert } from '@/platform/alerts';
import { ownDoubts } from './ordersInDoubt';

const TASK = 'pay for order';

/** The note of the last order. Its shopper may have left, because their session has ended. */
let latest: UnfinishedTask | undefined;

/**
 * Call this when the shopper submits an order. If the phone ends the app before they have seen what became
 * of it, the next start mentions the order.
 */
export async function noteOrder(): Promise<void> {
  latest = await noteUnfinished(TASK);
}

/** Call this when the app shows what became of an order. The note stays while another order is in doubt. */
export function endOrderNote(): void {
  if (ownDoubts().length === 0) finishWhenSeen(findUnfinished(TASK) ?? latest);
}

/** Mentions an order whose outcome the shopper hasn't seen, because the phone has ended the app. */
export function tellUnseenOrder(): void {
  const [note] = allInterrupted(TASK);
  // The app has its own message for an order in doubt.
  if (!note || ownDoubts().length > 0) return;
  finishWhenSeen(note);
  SystemAlert.show(
    'While you were away',
    interruptionMessage('order', 'If its products are still in your cart, it wasn’t placed.'),
  );
}
