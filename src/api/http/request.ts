import type { AxiosRequestConfig } from 'axios';
import { AuthService } from '@/api/session/AuthService';
import { EnvironmentConfig, reachable } from '@/core/config/environment';
import type { ServiceResult } from '@/core/errors/requestError';
import { createModels } from '@/core/records/record';
import { withoutSecrets } from '@/core/reports/cleanError';
import { logHttpError } from '@/core/reports/crashLogger';
import { PropertyNormalizerUtility } from '@/core/text/normalize';
import { userAgent } from '@/platform/userAgent';
import { httpClient } from './client';
import { createResponseError } from './responseError';
import { generateHttpIdHeader } from './signing';

type Options = Omit<AxiosRequestConfig, 'url' | 'method'>;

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

async function handleRequest(
  method: string,
  url: string,
  options: Options,
): Promise<ServiceResult> {
  try {
    const { data, status } = await request(method, url, options);
    return { data, status };
  } catch (failure) {
    logHttpError(failure, 'httpRequestUtil');
    const error = createResponseError(failure, url);
    return { error, status: error.status || undefined };
  }
}

/** Null goes as it is; any other empty value means that there is no body. */
const bodyOf = (data: unknown) => (data === null ? null : data || undefined);

/** The road of every request. Any answer below 400 is a success, and nothing is ever thrown. */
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

/** The whole address of a path of the mobile API. */
export const apiUrl = (path: string): string => `${EnvironmentConfig.ZOVODAREZA_BASEURL}${path}`;

/** For calls with a body: `HttpRequestUtility.post(url, body, JSON_BODY)`. */
export const JSON_BODY: Options = { headers: { 'Content-Type': 'application/json' } };

type Step<Data> = (result: ServiceResult) => ServiceResult<Data>;
type PassOn = <Data>(result: ServiceResult<Data>) => ServiceResult<Data>;

/**
 * What an API service returns. The first step gives the data their form:
 *
 *   requestAction(HttpRequestUtility.get(url), responseToModels(StoreModel), handleErrorResponse)
 */
export async function requestAction<Data = unknown>(
  pending: Promise<ServiceResult>,
  toData?: Step<Data> | PassOn,
  ...steps: PassOn[]
): Promise<ServiceResult<Data>> {
  const result = await pending;
  const shaped = (toData?.(result) ?? result) as ServiceResult<Data>;
  const { data, error, status } = steps.reduce((last, step) => step(last), shaped);
  return { data, error, status, asOf: result.asOf };
}

/**
 * Builds records: one from an object, a list from a list, whose type the caller names:
 * `responseToModels<StoreModel[]>(StoreModel)`. The answer's keys are camel-cased first.
 */
export function responseToModels<Model>(
  model: (source: unknown) => Model,
  normalize?: boolean,
): Step<Model>;
export function responseToModels<Models extends unknown[]>(
  model: (source: unknown) => Models[number],
  normalize?: boolean,
): Step<Models>;
export function responseToModels(
  model: (source: unknown) => unknown,
  normalize = true,
): Step<unknown> {
  return ({ data, error, status }) => {
    if (!data) return { data, error, status };
    const answer = normalize ? PropertyNormalizerUtility.normalize(data) : data;
    return { data: createModels(model, answer), status };
  };
}

/** For calls whose answer is not read. */
export const responseEmpty = (): PassOn => (result) => result;

export function handleErrorResponse<Data>(result: ServiceResult<Data>): ServiceResult<Data> {
  if (result.error) console.warn('handle-error', withoutSecrets(result.error.message));
  return result;
}

export const isDefined = <T>(value: T | null | undefined): value is T =>
  value !== null && value !== undefined;
