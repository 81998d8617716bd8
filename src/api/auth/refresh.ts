import { HttpStatusCodes } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import {
  requestedChangesAreSettled,
  sessionOperation,
  UNCHANGED,
} from '@/api/session/sessionOperation';
import { LocalStore } from '@/core/config/storageKeys';
import { UIMessages } from '@/core/constants/messages';
import type { ServiceResult } from '@/core/errors/requestError';
import { openLink } from '@/core/links/LinkOpener';
import { addToast } from '@/core/messages/toasts';
import { showBioAuthScreen } from '@/core/screen/slices';
import { sleep } from '@/core/sleep';
import type { AppDispatch } from '@/core/store/state';
import { updateAuth } from './actions';
import { AuthApi } from './api';
import { authRefreshErrorEvent } from './events';
import { forgetDeletedCustomer, wasDeletingAccount } from './leaving';
import type { AuthModel } from './models';

const MAX_ATTEMPTS = 3;
/** In milliseconds. */
const PAUSE = 500;

const isRefused = ({ status }: ServiceResult) => status === HttpStatusCodes.UNAUTHORIZED;

let request: Promise<unknown> = Promise.resolve();

/** The refresh token of a renewal that failed, but wasn't refused. The server may have replaced it. */
let tokenInDoubt: string | undefined;

/** Resolves when no renewal is in flight. The session then has its new refresh token. */
export const renewalIsDone = (): Promise<unknown> => request;

/** Renews the session. Retries after server errors, because many last only a moment. */
async function refreshAuthWithRetries(refreshToken: string): Promise<ServiceResult<AuthModel>> {
  for (let attempt = 1; ; attempt += 1) {
    const answer = AuthApi.authRefreshCustomer(refreshToken);
    request = answer;
    const result = await answer;
    const hasFailed = result.error && !isRefused(result);
    if (hasFailed) tokenInDoubt = refreshToken;
    if (!hasFailed || result.status === undefined || attempt === MAX_ATTEMPTS) return result;
    await sleep(PAUSE);
    if (AuthService.refreshToken !== refreshToken) return UNCHANGED;
  }
}

async function offerSignIn(dispatch: AppDispatch, message: string): Promise<void> {
  if (await Keychain.getItem(LocalStore.Credentials)) {
    dispatch(showBioAuthScreen(true));
    return;
  }
  dispatch(
    addToast({
      id: 'refreshError',
      icon: 'alert',
      message,
      actionLabel: 'Login',
      actionCallback: () => openLink('quorvel://login'),
    }),
  );
}

/** Renews the session. If that fails, ends it, unless the server couldn't be reached. */
export const authRefreshCustomer = sessionOperation(
  'authRefreshCustomer',
  'upkeep',
  async (refreshToken: string, { dispatch, services }): Promise<ServiceResult<AuthModel>> => {
    const isReplaced = () => AuthService.refreshToken !== refreshToken;
    if (isReplaced()) return UNCHANGED;

    const result = await refreshAuthWithRetries(refreshToken);
    const { data, error, status } = result;
    if (data?.accessToken) return { data };
    // Without a response, the session may still be valid, so keep it for the next attempt.
    if (error && status === undefined) return { error };
    // The response with the new tokens was lost, but the access token works until it expires.
    const isLost = isRefused(result) && refreshToken === tokenInDoubt;
    if (isLost && AuthService.isAccepted) return UNCHANGED;
    // If the shopper is signing in right now, their new session replaces this one.
    await requestedChangesAreSettled();
    if (isReplaced()) return UNCHANGED;

    if (isRefused(result) && wasDeletingAccount()) {
      await forgetDeletedCustomer({ dispatch, services });
      return { error };
    }

    const { isCustomer, isGuest } = AuthService;
    AuthService.deleteAuth();
    dispatch(updateAuth(null));
    authRefreshErrorEvent(
      error && isRefused(result) ? error.messageFromData : 'no access token from API',
    );
    await services.sessionFollowUps.beforeSignOut('SESSION_EXPIRED');
    // Before the stored session has been renewed, the app doesn't know whose it is. If it is refused
    // then, it ends silently.
    if (isRefused(result) && isCustomer) await offerSignIn(dispatch, UIMessages.SIGNED_OUT);
    if (!isRefused(result) && !isGuest) await offerSignIn(dispatch, UIMessages.REFRESH_ERROR);
    return isRefused(result) ? { error } : {};
  },
);
