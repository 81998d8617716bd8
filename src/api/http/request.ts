import type { AxiosRequestConfig } from 'axios';
import { AuthService } from '@/api/session/AuthService';
import { EnvironmentConfig, reachable } from '@/core/config/environment';
import type { ServiceResult } from '@/core/errors/requestError';
import { userAgent } from '@/platform/userAgent';
import { httpClient } from './client';
import { failedCall, unexpectedResponse } from './responseError';
import { withSecondTry } from './secondTry';
import { generateHttpIdHeader } from './signing';

export type Options = Omit<AxiosRequestConfig, 'url' | 'method'>;

const isHtml = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

async function send(method: string, url: string, options: Options): Promise<ServiceResult> {
  const isMobileApi = url.startsWith(EnvironmentConfig.ZOVODAREZA_BASEURL);
  const { data, status } = await httpClient.request<unknown>({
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
  const call = { method, url };
  return isHtml(data) ? unexpectedResponse(call) : { data, status, call };
}

async function handleRequest(
  method: string,
  url: string,
  options: Options,
): Promise<ServiceResult> {
  // Sign-ins are refused for other reasons than an expired session.
  const usesSession =
    url.startsWith(apiUrl('')) && !url.startsWith(apiUrl('auth/')) && !options.withoutRenewal;
  try {
    return await withSecondTry({
      send: () => send(method, url, options),
      isChange: method !== 'GET',
      isPersonal: options.isPersonal,
      usesSession,
    });
  } catch (failure) {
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
