import { apiUrl, HttpRequestUtility, JSON_BODY, type Options } from '@/api/http/request';
import { answerOf, mobileApi, modelOf } from '@/api/http/service';
import { HttpStatusCodes } from '@/api/http/status';
import { API_PATHS } from '@/api/paths';
import { AuthService, headersOf } from '@/api/session/AuthService';
import { UNCHANGED } from '@/api/session/sessionOperation';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { StringUtility } from '@/core/text/StringUtility';
import {
  AuthenticationUriModel,
  AuthModel,
  AuthStateModel,
  type AuthThirdPartyProviderEnum,
  SignInRefusal,
} from './models';

export interface ThirdPartyIdentity {
  idToken: string;
  provider: AuthThirdPartyProviderEnum;
  firstName?: string;
  lastName?: string;
  email?: string;
}

/**
 * Returns the session in a response. Without an access token, the request counts as failed,
 * whatever its status.
 */
async function sessionOf(request: Promise<ServiceResult>): Promise<ServiceResult<AuthModel>> {
  const { data, error, status } = await modelOf(request, AuthModel);
  if (data?.accessToken) return { data, status };
  const message = 'The response contains no session';
  return { error: error ?? HttpErrorResponseModel({ status, message }), status };
}

/** Stores the new session, unless the current one has been replaced in the meantime. */
async function storeIfCurrent(ask: () => Promise<ServiceResult<AuthModel>>) {
  const { accessToken } = AuthService;
  const result = await ask();
  if (AuthService.accessToken !== accessToken) return UNCHANGED;
  AuthService.handleAuthResponse(result);
  return result;
}

const openGuestSession = () => sessionOf(mobileApi.post(API_PATHS.authGuest));

/** If the refresh token is refused, sends it again with the headers of a new guest session. */
async function sendRefreshToken(refreshToken: string): Promise<ServiceResult<AuthModel>> {
  const send = (headers?: object) => {
    const options = { headers: { ...JSON_BODY.headers, ...headers } };
    const url = apiUrl(API_PATHS.authRefresh);
    return modelOf(HttpRequestUtility.post(url, { refreshToken }, options), AuthModel);
  };
  const result = await send();
  if (result.status !== HttpStatusCodes.UNAUTHORIZED) return result;
  const guest = await openGuestSession();
  return guest.data ? send(headersOf(guest.data)) : guest;
}

const BEYOND_ONE_BYTE = /[\u0100-\uffff]/;

/**
 * Encodes the credentials for basic authentication. They are sent as UTF-8 only if a character
 * needs more than one byte.
 */
function basicCredentials(email: string, password: string): string {
  const text = `${email}:${password}`;
  const bytes = BEYOND_ONE_BYTE.test(text)
    ? String.fromCharCode(...new TextEncoder().encode(text))
    : text;
  return `Basic ${StringUtility.base64Encode(bytes)}`;
}

interface Credentials {
  email: string;
  password: string;
}

/** Signs in with a password. Some refusals have the status 200, but no session. */
async function askForSession(
  { email, password }: Credentials,
  options?: Options,
): Promise<ServiceResult<AuthModel>> {
  const headers = { Authorization: basicCredentials(email, password) };
  const { data, error, status } = await modelOf(
    HttpRequestUtility.post(apiUrl(API_PATHS.authLogin), null, { ...options, headers }),
    AuthStateModel,
  );
  if (data?.registered?.accessToken) return { data: data.registered, status };
  return { error: error ?? HttpErrorResponseModel({ status, raw: { data } }), status };
}

export const AuthApi = {
  authGuestCustomer: () => storeIfCurrent(openGuestSession),

  authRefreshCustomer: (refreshToken: string) =>
    storeIfCurrent(() => sendRefreshToken(refreshToken)),

  /** Also possible before a stored session has been renewed. */
  authLogoutCustomer() {
    const { refreshToken } = AuthService;
    const headers = { ...JSON_BODY.headers, ...headersOf(AuthService) };
    return answerOf(mobileApi.post(API_PATHS.logout, { refreshToken }, { headers }));
  },

  async authThirdPartyCustomer(identity: ThirdPartyIdentity) {
    const result = await sessionOf(mobileApi.post(API_PATHS.authThirdParty, identity));
    AuthService.handleAuthResponse(result);
    return result;
  },

  async emailAuthCustomer(credentials: Credentials) {
    const result = await askForSession(credentials);
    AuthService.handleAuthResponse(result);
    return result;
  },

  /** Checks the credentials. The session doesn't change. */
  async canSignIn(
    credentials: Credentials,
    options?: Options,
  ): Promise<ServiceResult<{ canSignIn: boolean }>> {
    const { data, error, status } = await askForSession(credentials, options);
    if (data) return { data: { canSignIn: true } };
    if (status === HttpStatusCodes.UNAUTHORIZED) return { data: { canSignIn: false } };
    return { error, status };
  },

  /**
   * Returns the token for the link that verifies an account. Empty if the credentials don't belong
   * to an unverified account.
   */
  async getEmailToken(
    credentials: Credentials,
    options?: Options,
  ): Promise<ServiceResult<{ emailToken: string }>> {
    const { error, status } = await askForSession(credentials, options);
    const { state, unverified } = SignInRefusal(error?.raw?.data);
    const isAnswered = !error || status === HttpStatusCodes.UNAUTHORIZED || state;
    return isAnswered ? { data: { emailToken: unverified?.emailToken ?? '' } } : { error, status };
  },

  getGoogleAuthenticationUri: () =>
    modelOf(mobileApi.get(API_PATHS.authThirdParty, { provider: 1 }), AuthenticationUriModel),
};
