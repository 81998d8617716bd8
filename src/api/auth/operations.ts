import { getAccountInfo } from '@/api/account/operations';
import { selectUserPayloadInfo } from '@/api/account/selectors';
import { AuthService } from '@/api/session/AuthService';
import type { FormerSession, SignIn } from '@/api/session/followUps';
import { Keychain } from '@/api/session/Keychain';
import { sessionOperation, UNCHANGED } from '@/api/session/sessionOperation';
import { LocalStore } from '@/core/config/storageKeys';
import { UIMessages } from '@/core/constants/messages';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { AppAnalytics } from '@/core/reports/analytics';
import { logUserId } from '@/core/reports/crashLogger';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { addToast } from '@/core/toasts/slice';
import { Marketing } from '@/platform/marketing';
import { AuthApi, type ThirdPartyIdentity } from './api';
import { authThirdPartySuccessMethodEvent, signInErrorEvent, signInSuccessEvent } from './events';
import { type AuthModel, AuthThirdPartyProviderEnum } from './models';
import { selectIsGuest } from './selectors';
import { explainRefusal } from './signInRefusal';
import { updateAuth } from './slice';

const formerSession = ({ getState }: OperationTools): FormerSession => ({
  state: getState(),
  customerId: AuthService.customerId,
});

/** Loads the new customer's data, once another one who was signed in before is forgotten. */
function welcome({ dispatch, services }: OperationTools, signIn: SignIn): void {
  const { state, customerId } = signIn.former;
  if (state.auth.isCustomer && customerId !== AuthService.customerId) {
    services.sessionFollowUps.clearShopper();
  }
  dispatch(getAccountInfo());
  services.sessionFollowUps.afterSignIn(signIn);
}

export interface EmailSignIn {
  email: string;
  password: string;
  /** Keeps the credentials for biometric sign-in. */
  useBioAuth?: boolean;
  shouldTakeoverCart?: boolean;
}

export const emailAuthCustomer = sessionOperation(
  'emailAuthCustomer',
  async (
    { payload, onSuccess, onError }: Request<EmailSignIn, [], [message: string]>,
    tools,
  ): Promise<{ data?: Partial<AuthModel>; error?: HttpErrorResponseModel }> => {
    const { email, password, useBioAuth, shouldTakeoverCart = true } = payload;
    const former = formerSession(tools);
    const { data, error } = await AuthApi.emailAuthCustomer({ email, password });
    if (error) {
      explainRefusal(error, tools.dispatch, onError);
      return { error };
    }
    if (!data?.registered) {
      notify(onError, UIMessages.GENERIC_ERROR);
      signInErrorEvent('');
      return { error: HttpErrorResponseModel({ message: UIMessages.GENERIC_ERROR }) };
    }

    AppAnalytics.setUserProperty('authenticated', 'true');
    await (useBioAuth
      ? Keychain.setItem(LocalStore.Credentials, JSON.stringify({ email, password }))
      : Keychain.deleteItem(LocalStore.Credentials));
    welcome(tools, { method: 'email', shouldTakeoverCart, former });
    signInSuccessEvent('email');
    notify(onSuccess);
    return { data: data.registered };
  },
);

/** Only a guest, or the customer with the same e-mail address, may go on with a provider's account. */
function isOtherCustomers(state: RootState, { provider, email }: ThirdPartyIdentity): boolean {
  const { emailAddress } = selectUserPayloadInfo(state);
  return (
    Boolean(emailAddress) &&
    emailAddress !== email &&
    !selectIsGuest(state) &&
    provider !== AuthThirdPartyProviderEnum.APPLE
  );
}

interface ThirdPartySignIn
  extends Request<ThirdPartyIdentity & { shouldTakeoverCart?: boolean }, [], [message: string]> {
  /** Called when the shopper has an account already, and the two must be merged. */
  onSecondaryError?: (message: string) => void;
}

const MERGE_NEEDED = 'merge authorization required';

export const authThirdPartyCustomer = sessionOperation(
  'authThirdParty',
  async (
    { payload, onSuccess, onError, onSecondaryError }: ThirdPartySignIn,
    tools,
  ): Promise<{ data?: AuthModel; error?: HttpErrorResponseModel }> => {
    const { shouldTakeoverCart = false, ...identity } = payload;
    const former = formerSession(tools);
    if (isOtherCustomers(former.state, identity)) {
      const message =
        'Mismatched email account found. Please verify what email is used to sign in.';
      tools.dispatch(addToast({ message, icon: 'alert' }));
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
    welcome(tools, { method: identity.provider, shouldTakeoverCart, former });
    signInSuccessEvent(identity.provider);
    authThirdPartySuccessMethodEvent(identity.provider, data.authType);
    notify(onSuccess);
    return { data };
  },
);

/** Opens a guest session; the cart of the former session moves into it. */
export const authGuestCustomer = sessionOperation('authGuestCustomer', async (_, tools) => {
  if (AuthService.hasValidRefreshToken) return UNCHANGED;
  const former = formerSession(tools);
  const result = await AuthApi.authGuestCustomer();
  if (result.error) return result;

  const { sessionFollowUps } = tools.services;
  sessionFollowUps.clearShopper();
  AppAnalytics.resetUserProperites();
  sessionFollowUps.afterGuestSession(former);
  return result;
});

export const authLogoutCustomer = sessionOperation(
  'authLogoutCustomer',
  async (_, { dispatch, services: { sessionFollowUps } }) => {
    await sessionFollowUps.beforeSignOut('USER_INITIATED');
    const logout = await AuthApi.authLogoutCustomer();
    if (logout.error) return logout;

    await AuthService.deleteAuth();
    AppAnalytics.resetUserProperites();
    logUserId();
    sessionFollowUps.clearShopper();

    const guest = await AuthApi.authGuestCustomer();
    if (guest.error) dispatch(updateAuth(null));
    else sessionFollowUps.afterSignOut();
    return guest;
  },
);

/** Ends the session on this phone after the server has deleted the customer's account. */
export const authDeleteCustomer = operation(
  'authDeleteCustomer',
  async (_, { dispatch, services: { sessionFollowUps } }) => {
    sessionFollowUps.clearShopper();
    await Promise.all([AuthService.deleteAuth(), Keychain.deleteItem(LocalStore.Credentials)]);
    await dispatch(authGuestCustomer());
    sessionFollowUps.afterAccountDeletion();
    Marketing.resetProfile();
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
