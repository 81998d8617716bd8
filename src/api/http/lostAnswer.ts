// When the connection breaks, the server may have made a change although no response arrived. These
// functions find out whether it did.

import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { watchShopper } from '@/core/store/shopperChange';
import { isRefusal } from './status';

const MAX_ATTEMPTS = 4;
/** In milliseconds. After this time there are no more retries, because the shopper is waiting. */
const MAX_RETRY_TIME = 20_000;

/**
 * Retries a request after network and server errors, because they often last only a moment. Stops
 * if the shopper changes: the next attempt would use the new shopper's account.
 */
export async function withRetries<Data>(
  ask: () => Promise<ServiceResult<Data>>,
): Promise<ServiceResult<Data>> {
  const end = Date.now() + MAX_RETRY_TIME;
  const hasLeft = watchShopper();
  for (let attempt = 1; ; attempt += 1) {
    const result = await ask();
    const isLast = attempt === MAX_ATTEMPTS || Date.now() > end;
    if (!result.error || isRefusal(result.status) || isLast) return result;
    await sleep();
    if (hasLeft()) return result;
  }
}

/**
 * If a change fails, reads the data again to check whether the server made the change anyway.
 * `find` returns the result of the change if it finds it in the data. If the shopper changes
 * meanwhile, the data is another shopper's, and says nothing about the change.
 */
export async function outcomeOf<Data, Present>(
  change: Promise<ServiceResult<Data>>,
  read: () => Promise<ServiceResult<Present>>,
  find: (present: Present) => Data | undefined,
): Promise<ServiceResult<Data>> {
  const hasLeft = watchShopper();
  const result = await change;
  if (!result.error || hasLeft()) return result;
  const { data: present, asOf } = await withRetries(read);
  const data = present && !hasLeft() ? find(present) : undefined;
  return data ? { data, asOf } : result;
}

/**
 * For a change that can't be read back, such as a new password. `isMade` finds out whether it was
 * made, and returns undefined if it can't tell. Then the error has the message `doubt`, and the
 * next attempt may be refused because the first one succeeded. So `isMade` is also called after
 * such a refusal.
 */
export function uncertainChange(doubt: string) {
  let isSettled = () => true;
  return async (
    change: Promise<ServiceResult>,
    isMade: () => Promise<boolean | undefined>,
  ): Promise<ServiceResult> => {
    const result = await change;
    const isCertain = !result.error || (isRefusal(result.status) && isSettled());
    const made = isCertain ? !result.error : await isMade();
    // The doubt ends when the shopper changes.
    isSettled = made === undefined ? watchShopper() : () => true;
    if (made) return { data: result.data };
    return made === false
      ? result
      : { error: HttpErrorResponseModel({ raw: { data: { message: doubt } } }) };
  };
}

/** The `doubt` message of a change whose outcome is unknown; empty for any other error. */
export const doubtOf = (error?: HttpErrorResponseModel): string =>
  (error?.status === 0 && error.messageFromData) || '';
