import { type AxiosRequestConfig, isAxiosError } from 'axios';
import { AuthService } from '@/api/session/AuthService';
import { sessionIsSettled } from '@/api/session/sessionOperation';
import { EnvironmentConfig, reachable } from '@/core/config/environment';
import type { ServiceResult } from '@/core/errors/requestError';
import { userAgent } from '@/platform/userAgent';
import { httpClient } from './client';
import { failedCall, unexpectedResponse } from './responseError';
import { generateHttpIdHeader } from './signing';
import { HttpStatusCodes } from './status';

export type Options = Omit<AxiosRequestConfig, 'url' | 'method'>;

async function request(method: string, url: string, options: Options) {
  const isMobileApi = url.startsWith(EnvironmentConfig.ZOVODAREZA_BASEURL);
  return httpClient.request<unknown>({
    ...options,
    method,
    url: reachable(url),
    headers: {
      ...(isMobileApi && AuthService.headers),
      ...(userAgent && { 'User-Agent': userAgent }),
      'Content-Type': 'application/x-www-form-urlencoded',
      ...options.headers,
      ...(await generateHttpIdHeader(method, options.data)),
    },
  });
}

/**
 * Whether to retry a request that was refused because it had no session. When the app has just
 * started, requests can be sent before the stored session is renewed.
 */
async function canRetryWithSession(url: string, failure: unknown): Promise<boolean> {
  const isRefused =
    isAxiosError(failure) && failure.response?.status === HttpStatusCodes.UNAUTHORIZED;
  if (!isRefused || url.startsWith(apiUrl('auth/'))) return false;
  await sessionIsSettled();
  return AuthService.isAuthenticated;
}

const isHtml = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

async function handleRequest(
  method: string,
  url: string,
  options: Options,
): Promise<ServiceResult> {
  const call = { method, url };
  const hasSession = AuthService.isAuthenticated;
  try {
    const { data, status } = await request(method, url, options);
    return isHtml(data) ? unexpectedResponse(call) : { data, status, call };
  } catch (failure) {
    if (!hasSession && (await canRetryWithSession(url, failure)))
      return handleRequest(method, url, options);
    return failedCall(failure, url);
  }
}

/** Null is sent as it is. Any other empty value means that the request has no body. */
const bodyOf = (data: unknown) => (data === null ? null : data || undefined);

/**
 * Sends all requests of the app. A status below 400 is a success. Never throws: the result has an
 * `error` instead.
 */
export const HttpRequestUtility = {
  get: (url: string, params?: Record<string, unknown>, options?: Options) =>
    handleRequest('GET', url, { params, ...options }),
  post: (url: string, data?: unknown, options?: Options) =>
    handleRequest('POST', url, { data: bodyOf(data), ...options }),
  put: (url: string, data?: unknown, options?: Options) =>
    handleRequest('PUT', url, { data: bodyOf(data), ...options }),
  delete: (url: string, data?: unknown, options?: Options) =>
    handleRequest('DELETE', url, { data: data || undefined, ...options }),
};

/** Returns the full URL of a path of the mobile API. */
export const apiUrl = (path: string): string => `${EnvironmentConfig.ZOVODAREZA_BASEURL}${path}`;

/** For requests with a JSON body: `HttpRequestUtility.post(url, body, JSON_BODY)`. */
export const JSON_BODY: Options = { headers: { 'Content-Type': 'application/json' } };
