import { errorWithMessage, type ServiceResult } from '@/core/errors/requestError';
import { nextMoment } from '@/core/store/moment';
import type { Request } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { getState } from '@/core/store/store';
import { watchTap } from '@/core/watchTap';
import { ask, watchHands } from '@/ui/sheets/confirm';

/**
 * The result of a change that wasn't sent, because the shopper has to decide again. With this
 * status, slices keep what they have.
 */
export const NOT_SENT: ServiceResult<never> = { status: 304 };

/** Runs right before a change is sent. If it returns a result, the change must not be sent. */
export type Check = () => Promise<ServiceResult<never> | undefined>;

export interface CheckedRequest<Payload> extends Request<Payload> {
  /** From `sendAsSeen`. */
  check?: Check;
}

/** The result of a change that wasn't sent, with the reason. */
export const errorWith = (message: string) => ({
  // Newer than the data that the check has just loaded. Otherwise, the error would count as stale.
  asOf: nextMoment(),
  error: errorWithMessage(message),
});

const NOT_LOADED =
  'Nothing was sent, because we couldn’t check whether something has changed. Please try again.';

const CHANGED = 'Nothing was sent, because something has changed. Please try again.';

interface Subject<Seen extends object> {
  /** Loads the present state into the store. Rejects if that fails. */
  load: () => Promise<unknown>;
  /** Returns a message instead if there is nothing left to pay, change or cancel. */
  current: (state: RootState) => Seen | string;
  /** Mentions everything that the shopper has to know. */
  describe: (seen: Seen) => string;
  title: string;
  question: (description: string) => string;
  yes: string;
}

/**
 * Sends a change of something that the shopper has seen. Another phone may have changed it since, so
 * it is loaded again first. If it differs, nothing is sent until the shopper has seen how it is now.
 */
export function sendAsSeen<Seen extends object>(
  seen: Seen,
  subject: Subject<Seen>,
  send: (seen: Seen, check: Check) => void,
): void {
  const { load, current, describe, title, question, yes } = subject;
  send(seen, async () => {
    const isTooLate = watchTap();
    const mayBeSomeoneElse = watchHands();
    const hasLoaded = await load().then(
      () => true,
      () => false,
    );
    if (!hasLoaded || isTooLate()) return errorWith(NOT_LOADED);
    const now = current(getState());
    if (typeof now === 'string') return errorWith(now);
    if (describe(now) === describe(seen)) return undefined;
    // Behind the wallet's lock, the question would reveal the payment. It is asked at the next try.
    if (mayBeSomeoneElse()) return errorWith(CHANGED);
    ask(title, question(describe(now)), [
      { text: 'No', style: 'cancel' },
      { text: yes, onPress: () => sendAsSeen(now, subject, send) },
    ]);
    return NOT_SENT;
  });
}
