import { AuthService } from '@/api/session/AuthService';
import { noteOutage } from '@/api/session/renewSession';
import { dispatch } from '@/core/store/store';
import { authGuestCustomer } from './operations';
import { authRefreshCustomer } from './refresh';

/**
 * Renews the session, or opens a guest session if there is none. Never throws. Returns false if the
 * service couldn't be reached or didn't open a session. `renewSession` then tries again.
 */
export async function authenticateUser(): Promise<boolean> {
  if (AuthService.restoring) await AuthService.restoring;
  const { refreshToken } = AuthService;
  const renewal = refreshToken && (await dispatch(authRefreshCustomer(refreshToken)));
  const hasSession = AuthService.hasValidRefreshToken || AuthService.isAccepted;
  if (!hasSession) await dispatch(authGuestCustomer());

  const isUnanswered =
    renewal && authRefreshCustomer.rejected.match(renewal) && !renewal.payload?.status;
  const isCutOff = isUnanswered || !AuthService.isAuthenticated;
  noteOutage(isCutOff);
  return !isCutOff;
}
