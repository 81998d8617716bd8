import { selectIsShopperKnown } from '@/api/account/selectors';
import { sleep } from '@/core/sleep';
import type { RootState } from '@/core/store/state';
import { selectIsAuthenticated } from './selectors';

interface RetryOptions {
  maxRetries?: number;
  /** In milliseconds. */
  retryDelay?: number;
}

/**
 * Waits until the condition is true. Resolves after the last retry too, with a warning in the log.
 */
const waitFor =
  (condition: (state: RootState) => boolean, warning: string) =>
  async (
    getState: () => RootState,
    { maxRetries = 300, retryDelay = 50 }: RetryOptions = {},
  ): Promise<void> => {
    for (let wait = 0; !condition(getState()); wait += 1) {
      if (wait === maxRetries) return console.warn(warning);
      await sleep(retryDelay);
    }
  };

export const waitForAuth = waitFor(
  selectIsAuthenticated,
  'waitForAuth: Max retries reached, auth still not initialized',
);

/** Doesn't wait for guests, who have no account, nor after the account has failed to load. */
export const waitForAccountCustomer = waitFor(
  selectIsShopperKnown,
  'waitForAccountCustomer: Max retries reached, account info still not loaded',
);
