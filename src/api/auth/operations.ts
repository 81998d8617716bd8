import { getAccountInfo } from '@/api/account/operations';
import { selectUserPayloadInfo } from '@/api/account/selectors';
import { HttpStatusCodes, isRefusal } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import type { SignInMethod } from '@/api/session/followUps';
import { Keychain } from '@/api/session/Keychain';
import { sessionOperation, UNCHANGED } from '@/api/session/sessionOperation';
import {
  findUnfinishedOfAnyone,
  finish,
  finishWhenSeen,
  noteUnfinished,
} from '@/api/session/unfinished';
import { LocalStore } from '@/core/config/storageKeys';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { clearAllToasts, failureToast } from '@/core/messages/toasts';
import { AppAnalytics } from '@/core/reports/analytics';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import type { AppDispatch, RootState, StoreServices } from '@/core/store/state';
import { AuthApi, type ThirdPartyIdentity } from './api';
import { authThirdPartySuccessMethodEvent, signInSuccessEvent } from './events';
import { forgetDeletedCustomer, signOutOnPhone } from './leaving';
import { type AuthModel, AuthThirdPartyProviderEnum } from './models';
import { renewalIsDone } from './refresh';
import { selectIsGuest, selectIsSigningIn } from './selectors';
import { explainRefusal } from './signInRefusal';

function loadCustomer({ dispatch, services }: OperationTools, method: SignInMethod): void {
  dispatch(getAccountInfo());
  services.sessionFollowUps.afterSignIn(method);
}

export interface EmailSignIn {
  email: string;
  password: string;
  /** Whether to store the credentials for biometric sign-in. */
  useBioAuth?: boolean;
}

export const emailAuthCustomer = sessionOperation(
  'emailAuthCustomer',
  'requested',
  async (
    { payload, onSuccess, onError }: Request<EmailSignIn, [], [message: string]>,
    tools,
  ): Promise<{ data?: AuthModel; error?: HttpErrorResponseModel }> => {
    const { email, password, useBioAuth } = payload;
    // Remove the error of the last attempt.
    tools.dispatch(clearAllToasts());
    const { data, error } = await AuthApi.emailAuthCustomer({ email, password });
    if (error) {
      explainRefusal(email, error, tools.dispatch, onError);
      return { error };
    }

    AppAnalytics.setUserProperty('authenticated', 'true');
    await (useBioAuth
      ? Keychain.setItem(LocalStore.Credentials, JSON.stringify({ email, password }))
      : Keychain.deleteItem(LocalStore.Credentials));
    // The stored password is the right one, even if a change of it was still in doubt.
    await finish(findUnfinishedOfAnyone('change password'));
    loadCustomer(tools, 'email');
    signInSuccessEvent('email');
    notify(onSuccess);
    return { data };
  },
  // Ignore a second tap, as the server would count it as another attempt.
  { condition: (_, { getState }) => !selectIsSigningIn(getState()) },
);

/**
 * Whether a different customer is already signed in. The email addresses are compared, except for
 * Apple, which can hide them.
 */
function isOtherCustomer(state: RootState, { provider, email }: ThirdPartyIdentity): boolean {
  const { emailAddress } = selectUserPayloadInfo(state);
  return (
    Boolean(emailAddress) &&
    emailAddress?.toLowerCase() !== email?.toLowerCase() &&
    !selectIsGuest(state) &&
    provider !== AuthThirdPartyProviderEnum.APPLE
  );
}

interface ThirdPartySignIn extends Request<ThirdPartyIdentity, [], [message: string]> {
  /** Called if the shopper already has an account, and the two must be merged. */
  onSecondaryError?: (message: string) => void;
}

const MERGE_NEEDED = 'merge authorization required';

export const authThirdPartyCustomer = sessionOperation(
  'authThirdParty',
  'requested',
  async (
    { payload: identity, onSuccess, onError, onSecondaryError }: ThirdPartySignIn,
    tools,
  ): Promise<{ data?: AuthModel; error?: HttpErrorResponseModel }> => {
    tools.dispatch(clearAllToasts());
    if (isOtherCustomer(tools.getState(), identity)) {
      const message =
        'Mismatched email account found. Please verify what email is used to sign in.';
      tools.dispatch(failureToast(message));
      return { error: HttpErrorResponseModel() };
    }

    const { data, error = HttpErrorResponseModel() } =
      await AuthApi.authThirdPartyCustomer(identity);
    if (!data) {
      const message = error.messageFromData;
      const answer = `${message} ${error.raw?.data}`.toLowerCase();
      notify(answer.includes(MERGE_NEEDED) ? onSecondaryError : onError, message);
      return { error };
    }

    await Keychain.deleteItem(LocalStore.Credentials);
    AppAnalytics.setUserProperty('authenticated', 'true');
    loadCustomer(tools, identity.provider);
    signInSuccessEvent(identity.provider);
    authThirdPartySuccessMethodEvent(identity.provider, data.authType);
    notify(onSuccess);
    return { data };
  },
);

/** Opens a guest session and clears the previous shopper's data. */
async function enterAsGuest({ services }: OperationTools): Promise<ServiceResult<AuthModel>> {
  const result = await AuthApi.authGuestCustomer();
  if (!result.data) return result;
  services.sessionFollowUps.clearShopper();
  AppAnalytics.resetUserProperites();
  services.sessionFollowUps.afterGuestSession();
  return result;
}

export const authGuestCustomer = sessionOperation(
  'authGuestCustomer',
  'upkeep',
  async (_, tools) => (AuthService.hasValidRefreshToken ? UNCHANGED : enterAsGuest(tools)),
);

/**
 * Ends the session on the server. If the outcome isn't clear, a second attempt tells whether the
 * first one succeeded.
 */
async function endSession() {
  // While a session is being renewed, the server already expects the new refresh token. With the
  // old one, it would leave the new session open.
  await renewalIsDone();
  const result = await AuthApi.authLogoutCustomer();
  const isClear = !result.error || isRefusal(result.status);
  return isClear ? result : AuthApi.authLogoutCustomer();
}

export const authLogoutCustomer = sessionOperation(
  'authLogoutCustomer',
  'requested',
  async (_, tools): Promise<ServiceResult<AuthModel>> => {
    const note = await noteUnfinished('sign out');
    await tools.services.sessionFollowUps.beforeSignOut('USER_INITIATED');
    const { error, status } = await endSession();
    // 401 means that the session has already ended.
    if (error && status !== HttpStatusCodes.UNAUTHORIZED) {
      // If the shopper never sees this, the next start signs them out.
      await finishWhenSeen(note);
      tools.dispatch(failureToast());
      // `beforeSignOut` has disconnected the customer from push messages. Loading the account
      // reconnects them.
      tools.dispatch(getAccountInfo());
      return { error, status };
    }
    await signOutOnPhone(tools);
    await finish(note);
    return enterAsGuest(tools);
  },
);

/**
 * Finishes a sign-out during which the app was closed, even without a connection. Call this when the
 * app starts, before the session is renewed.
 */
export async function finishSignOut(
  dispatch: AppDispatch,
  _getState: () => RootState,
  services: StoreServices,
): Promise<void> {
  // The session may already be deleted in part, so it doesn't tell who was signing out.
  const note = findUnfinishedOfAnyone('sign out');
  if (!note) return;
  if (AuthService.hasValidRefreshToken) AuthApi.authLogoutCustomer();
  await services.sessionFollowUps.beforeSignOut('USER_INITIATED');
  await signOutOnPhone({ dispatch, services }, note.customerId);
  await finish(note);
}

/** Ends the session on this phone after the server has deleted the customer's account. */
export const authDeleteCustomer = operation(
  'authDeleteCustomer',
  async (_, tools) => {
    await forgetDeletedCustomer(tools);
    await tools.dispatch(authGuestCustomer());
    return { data: null };
  },
  { shared: true },
);

export const getGoogleAuthenticationUri = operation(
  'getGoogleAuthenticationUri',
  async ({ onSuccess, onError }: Omit<Request<never, [uri: string]>, 'payload'>) => {
    const result = await AuthApi.getGoogleAuthenticationUri();
    if (result.data) notify(onSuccess, result.data.authenticationUri);
    else notify(onError);
    return result;
  },
);
