// A change may be made though its answer is lost on the way. Then the server is asked what is true.

import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/format/sleep';
import { watchShopper } from '@/core/store/session';
import { isRefusal } from './status';

const MOST_TRIES = 4;
/** The shopper is kept waiting meanwhile: where the connection hangs, one try takes longer. */
const LONGEST_WAIT = 20_000;

/**
 * Where an answer was lost, the connection is often gone for a moment. Stops when the shopper has left:
 * the next request would read or change the next shopper's account.
 */
export async function askAgain<Data>(
  ask: () => Promise<ServiceResult<Data>>,
): Promise<ServiceResult<Data>> {
  const end = Date.now() + LONGEST_WAIT;
  const hasLeft = watchShopper();
  for (let tries = 1; ; tries += 1) {
    const result = await ask();
    const isLast = tries === MOST_TRIES || Date.now() > end;
    if (!result.error || isRefusal(result.status) || isLast) return result;
    await sleep();
    if (hasLeft()) return result;
  }
}

/** A failed change counts as made when `find` finds in the present record what it was to lead to. */
export async function outcomeOf<Data, Present>(
  change: Promise<ServiceResult<Data>>,
  read: () => Promise<ServiceResult<Present>>,
  find: (present: Present) => Data | undefined,
): Promise<ServiceResult<Data>> {
  const result = await change;
  if (!result.error) return result;
  const { data: present, asOf } = await askAgain(read);
  const data = present && find(present);
  return data ? { data, asOf } : result;
}

/**
 * For a change that can't be looked up, only tried out. While nobody can tell whether it was made,
 * its error holds `doubt`, and the next refusal may mean that there is nothing left to change.
 */
export function uncertainChange(doubt: string) {
  let isSettled = () => true;
  return async (
    change: Promise<ServiceResult>,
    isMade: () => Promise<boolean | undefined>,
  ): Promise<ServiceResult> => {
    const result = await change;
    const isTold = !result.error || (isRefusal(result.status) && isSettled());
    const made = isTold ? !result.error : await isMade();
    // The next shopper begins without doubts.
    isSettled = made === undefined ? watchShopper() : () => true;
    if (made) return { data: result.data };
    return made === false
      ? result
      : { error: HttpErrorResponseModel({ raw: { data: { message: doubt } } }) };
  };
}

/** What the shopper is told of a change that may have been made or not; else nothing. */
export const doubtOf = (error?: HttpErrorResponseModel): string =>
  (error?.status === 0 && error.messageFromData) || '';
