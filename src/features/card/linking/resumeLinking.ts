import { withRetries } from '@/api/http/withRetries';
import { findUnfinished, giveUp } from '@/api/session/unfinished';
import { addToast } from '@/core/messages/toasts';
import { operation } from '@/core/store/operation';
import { selectIsRunning } from '@/core/store/reads';
import { dispatch, getState } from '@/core/store/store';
import { CardCustomerLinkApi } from './api';
import { UPDATES_LINK, updateAccount } from './changeLink';
import { removeFromAccount } from './unlinking/operations';

const findTask = () => findUnfinished('unlink card') ?? findUnfinished('link card');

/** Updates the account if the bank has linked or unlinked the card. */
export const finishLinking = operation(
  'finishLinking',
  async (_, tools) => {
    const note = findTask();
    const { data } = await withRetries(CardCustomerLinkApi.getLink);
    if (!note || !data || tools.hasLeft()) return {};
    const isLinking = note.task === 'link card';
    if (data.isLinked !== isLinking) {
      await giveUp(note);
      return {};
    }
    if (isLinking) return updateAccount('link card', tools);
    const result = await removeFromAccount(tools);
    if (!result.error && !tools.hasLeft()) {
      const message = 'Your QUORVEL® VISA® is no longer linked to this account.';
      tools.dispatch(addToast({ message, icon: 'info' }));
    }
    return result;
  },
  UPDATES_LINK,
);

/** Finishes what this customer started on an earlier visit. */
export function resumeLinking(): void {
  // A change in doubt counts as running, and finishes by itself.
  const isRunning = selectIsRunning(getState(), finishLinking, undefined);
  if (findTask() && !isRunning) dispatch(finishLinking());
}
