import { apiUrl, HttpRequestUtility } from '@/api/http/request';
import { mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { AuthService } from '@/api/session/AuthService';
import type { ServiceResult } from '@/core/errors/requestError';
import { StringUtility } from '@/core/text/StringUtility';
import {
  AuthenticationUriModel,
  AuthModel,
  AuthStateModel,
  type AuthThirdPartyProviderEnum,
} from './models';

export interface ThirdPartyIdentity {
  idToken: string;
  provider: AuthThirdPartyProviderEnum;
  firstName?: string;
  lastName?: string;
  email?: string;
}

/** Sends a request that opens or renews a session, and puts the new session in place. */
async function openSession(request: Promise<ServiceResult>): Promise<ServiceResult<AuthModel>> {
  const result = await modelOf(request, AuthModel);
  AuthService.handleAuthResponse(result);
  return result;
}

const BEYOND_ONE_BYTE = /[\u0100-\uffff]/;

/** Characters that don't fit into one byte are sent as UTF-8. */
function basicCredentials(email: string, password: string): string {
  const text = `${email}:${password}`;
  const bytes = BEYOND_ONE_BYTE.test(text)
    ? String.fromCharCode(...new TextEncoder().encode(text))
    : text;
  return `Basic ${StringUtility.base64Encode(bytes)}`;
}

export const AuthApi = {
  authGuestCustomer: () => openSession(mobileApi.post(API_PATHS.authGuest)),

  authLogoutCustomer: () =>
    openSession(mobileApi.post(API_PATHS.logout, { refreshToken: AuthService.refreshToken })),

  authRefreshCustomer: (refreshToken: string) =>
    openSession(mobileApi.post(API_PATHS.authRefresh, { refreshToken })),

  authThirdPartyCustomer: (identity: ThirdPartyIdentity) =>
    openSession(mobileApi.post(API_PATHS.authThirdParty, identity)),

  async emailAuthCustomer({ email, password }: { email: string; password: string }) {
    const headers = { Authorization: basicCredentials(email, password) };
    const request = HttpRequestUtility.post(apiUrl(API_PATHS.authLogin), null, { headers });
    const result = await modelOf(request, AuthStateModel);
    AuthService.handleAuthResponse({ data: result.data?.registered ?? undefined });
    return result;
  },

  getGoogleAuthenticationUri: () =>
    modelOf(mobileApi.get(API_PATHS.authThirdParty, { provider: 1 }), AuthenticationUriModel),
};
