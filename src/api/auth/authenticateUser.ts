import { AuthService } from '@/api/session/AuthService';
import { dispatch } from '@/core/store/store';
import { authGuestCustomer } from './operations';
import { authRefreshCustomer } from './refresh';

/** Renews the session, or opens a guest session if there is none. Never throws. */
export async function authenticateUser(): Promise<void> {
  if (AuthService.restoring) await AuthService.restoring;
  const { refreshToken } = AuthService;
  if (refreshToken) await dispatch(authRefreshCustomer(refreshToken));
  if (!AuthService.hasValidRefreshToken) await dispatch(authGuestCustomer());
}
