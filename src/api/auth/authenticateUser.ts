import { AuthService } from '@/api/session/AuthService';
import { dispatch } from '@/core/store/store';
import { authGuestCustomer } from './operations';
import { authRefreshCustomer } from './refresh';

/** Renews the phone's session, or opens a guest session when there is none. It never fails. */
export async function authenticateUser(): Promise<void> {
  const { refreshToken } = AuthService;
  await (refreshToken
    ? dispatch(authRefreshCustomer(refreshToken))
    : dispatch(authGuestCustomer()));
}
