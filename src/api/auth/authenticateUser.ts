import { AuthService } from '@/api/session/AuthService';
import { dispatch } from '@/core/store/store';
import { EventBus } from '@/platform/eventBus';
import { authGuestCustomer } from './operations';
import { authRefreshCustomer } from './refresh';

let isCutOff = false;

/** Reports the end of an outage, so that the app loads what is missing. */
export function noteOutage(isNow: boolean): void {
  const isOver = isCutOff && !isNow;
  isCutOff = isNow;
  if (isOver) EventBus.emit('connection:restored');
}

/**
 * Renews the session, or opens a guest session if there is none. Never throws. Returns false if the
 * service couldn't be reached or didn't open a session.
 */
export async function authenticateUser(): Promise<boolean> {
  if (AuthService.restoring) await AuthService.restoring;
  const { refreshToken } = AuthService;
  const renewal = refreshToken && (await dispatch(authRefreshCustomer(refreshToken)));
  if (!AuthService.hasValidRefreshToken) await dispatch(authGuestCustomer());

  const isUnanswered =
    renewal && authRefreshCustomer.rejected.match(renewal) && !renewal.payload?.status;
  noteOutage(isUnanswered || !AuthService.isAuthenticated);
  return !isCutOff;
}
