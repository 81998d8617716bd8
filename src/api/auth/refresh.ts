import { HttpStatusCodes } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { sessionOperation, shopperIsServed, UNCHANGED } from '@/api/session/sessionOperation';
import { LocalStore } from '@/core/config/storageKeys';
import { UIMessages } from '@/core/constants/messages';
import type { ServiceResult } from '@/core/errors/requestError';
import { showBioAuthScreen } from '@/core/frame/slices';
import { openLink } from '@/core/links/LinkOpener';
import type { AppDispatch } from '@/core/store/state';
import { addToast } from '@/core/toasts/slice';
import { AuthApi } from './api';
import { authRefreshErrorEvent } from './events';
import type { AuthModel } from './models';
import { updateAuth } from './slice';

const TRIES = 3;

const isRefused = ({ status }: ServiceResult) => status === HttpStatusCodes.UNAUTHORIZED;

/** Tries again after any failure but a refused token. */
async function refreshAuthWithRetries(refreshToken: string): Promise<ServiceResult<AuthModel>> {
  for (let attempt = 1; ; attempt += 1) {
    const result = await AuthApi.authRefreshCustomer(refreshToken);
    if (!result.error || isRefused(result) || attempt === TRIES) return result;
  }
}

let renewal: Promise<unknown> = Promise.resolve();

/** Ends when the answer to a renewal has come. Its refresh token has replaced the one before. */
export const renewalIsAnswered = (): Promise<unknown> => renewal;

async function offerWayBack(dispatch: AppDispatch): Promise<void> {
  if (await Keychain.getItem(LocalStore.Credentials)) {
    dispatch(showBioAuthScreen(true));
    return;
  }
  dispatch(
    addToast({
      id: 'refreshError',
      icon: 'alert',
      message: UIMessages.REFRESH_ERROR,
      actionLabel: 'Login',
      actionCallback: () => openLink('quorvel://login'),
    }),
  );
}

/** Renews the session. One that can't be renewed ends here. */
export const authRefreshCustomer = sessionOperation(
  'authRefreshCustomer',
  'upkeep',
  async (refreshToken: string, { dispatch, services }): Promise<ServiceResult<AuthModel>> => {
    const isReplaced = () => AuthService.refreshToken !== refreshToken;
    if (isReplaced()) return UNCHANGED;

    const answer = refreshAuthWithRetries(refreshToken);
    renewal = answer;
    const result = await answer;
    const { data, error, status } = result;
    if (data?.accessToken) return { data };
    // Without an answer nobody has refused the session: it stays for the next try.
    if (error && status === undefined) return { error };
    // Who is signing in at this moment needs no guest session and no way back.
    await shopperIsServed();
    if (isReplaced()) return UNCHANGED;

    const { isGuest } = AuthService;
    AuthService.deleteAuth();
    dispatch(updateAuth(null));
    authRefreshErrorEvent(
      error && isRefused(result) ? error.messageFromData : 'no access token from API',
    );
    await services.sessionFollowUps.beforeSignOut('SESSION_EXPIRED');
    if (!isGuest && !isRefused(result)) await offerWayBack(dispatch);
    return isRefused(result) ? { error } : {};
  },
);
