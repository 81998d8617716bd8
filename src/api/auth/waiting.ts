import { selectIsShopperKnown } from '@/api/account/selectors';
import { AuthService } from '@/api/session/AuthService';
import { waitForRenewal } from '@/api/session/renewSession';
import { sleep } from '@/core/sleep';
import type { RootState } from '@/core/store/state';

/**
 * Waits for a session, at most 15 seconds. Requests don't need this: if the service refuses them
 * without a session, they wait for one themselves.
 */
export async function waitForAuth(): Promise<void> {
  if (!AuthService.isAuthenticated) await waitForRenewal();
}

/** In milliseconds. */
const INTERVAL = 50;

/**
 * Waits until the customer's account has loaded or has failed to load. Doesn't wait for guests, who
 * have no account. Resolves after the last attempt too, with a warning in the log.
 */
export async function waitForAccountCustomer(
  getState: () => RootState,
  { maxRetries = 300 } = {},
): Promise<void> {
  for (let attempt = 0; !selectIsShopperKnown(getState()); attempt += 1) {
    if (attempt === maxRetries) {
      console.warn('waitForAccountCustomer: Max retries reached, account info still not loaded');
      return;
    }
    await sleep(INTERVAL);
  }
}
