import { AuthService } from '@/api/session/AuthService';
import { findUnfinished, forgetUnfinished } from '@/api/session/unfinished';
import type { OperationTools } from '@/core/store/operation';
import { updateAuth } from './actions';

type Tools = Pick<OperationTools, 'dispatch' | 'services'>;

/**
 * Signs the customer out on this phone. This works even if no guest session can be opened
 * afterwards.
 */
export async function signOutOnPhone(
  { dispatch, services }: Tools,
  customerId = AuthService.customerId,
): Promise<void> {
  await AuthService.signOut();
  dispatch(updateAuth(null));
  services.sessionFollowUps.afterSignOut(customerId);
}

/**
 * Signs out a customer whose account was deleted, and deletes their data from the phone. The session
 * comes last: if the app is closed before, the next start finds out that the account is gone.
 */
export async function forgetDeletedCustomer(tools: Tools): Promise<void> {
  // Don't wait for one before the next: by then, another customer might have signed in.
  await Promise.all([
    tools.services.sessionFollowUps.afterDeletion(),
    forgetUnfinished(),
    signOutOnPhone(tools),
  ]);
}

/** In milliseconds. Sessions last longer, so one that is refused sooner hasn't just expired. */
const MIN_SESSION_LIFE = 7 * 24 * 3_600_000;

/**
 * Whether a refused session means that its account is gone: the shopper was deleting it, and the app
 * hasn't seen the response.
 */
export function wasDeletingAccount(): boolean {
  const { startedAt = 0 } = findUnfinished('delete account') ?? {};
  return Date.now() - startedAt < MIN_SESSION_LIFE;
}
