import type { ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { watchShopper } from '@/core/store/shopperChange';
import { isRefusal } from './status';

const MAX_ATTEMPTS = 4;
/** In milliseconds. After this time there are no more retries, because the shopper is waiting. */
const MAX_RETRY_TIME = 20_000;

/**
 * Retries a request after network and server errors, because they often last only a moment. By
 * default, stops if the shopper changes: the next attempt would use the new shopper's account.
 */
export async function withRetries<Data>(
  ask: () => Promise<ServiceResult<Data>>,
  isObsolete = watchShopper(),
): Promise<ServiceResult<Data>> {
  const end = Date.now() + MAX_RETRY_TIME;
  for (let attempt = 1; ; attempt += 1) {
    const result = await ask();
    const isLast = attempt === MAX_ATTEMPTS || Date.now() > end;
    if (!result.error || isRefusal(result.status) || isLast) return result;
    await sleep();
    if (isObsolete()) return result;
  }
}
