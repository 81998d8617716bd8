import type { AxiosRequestConfig } from 'axios';
import { AuthService } from '@/api/session/AuthService';
import { EnvironmentConfig, reachable } from '@/core/config/environment';
import type { ServiceResult } from '@/core/errors/requestError';
import { type Build, createModels, speaksOf } from '@/core/records/record';
import { withoutSecrets } from '@/core/reports/cleanError';
import { logHttpError } from '@/core/reports/crashLogger';
import { PropertyNormalizerUtility } from '@/core/text/normalize';
import { userAgent } from '@/platform/userAgent';
import { httpClient } from './client';
import { createResponseError } from './responseError';
import { generateHttpIdHeader } from './signing';
import { HttpStatusCodes } from './status';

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

function failed(failure: unknown, url = ''): ServiceResult {
  logHttpError(failure, 'httpRequestUtil');
  const error = createResponseError(failure, url);
  return { error, status: error.status || undefined };
}

/** Hotel networks, proxies and broken lines answer in a service's place: that is no answer at all. */
const notAnswered = (call: ServiceResult['call']): ServiceResult =>
  failed(Object.assign(new Error('The answer can’t be read'), { config: call }), call?.url);

const isPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

const WITHOUT_BODY = [HttpStatusCodes.SUCCESS_NO_CONTENT, HttpStatusCodes.NOT_MODIFIED];

async function handleRequest(
  method: string,
  url: string,
  options: Options,
): Promise<ServiceResult> {
  const call = { method, url };
  try {
    const { data, status } = await request(method, url, options);
    const isMissing = method === 'GET' && data === '' && !WITHOUT_BODY.includes(status);
    return isMissing || isPage(data) ? notAnswered(call) : { data, status, call };
  } catch (failure) {
    return failed(failure, url);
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

/** What an answer must be: one record, or a list of them. */
type Form = 'record' | 'list';

/**
 * Builds records: one from an object, a list from a list, whose type the caller names:
 * `responseToModels<StoreModel[]>(StoreModel)`. The answer's keys are camel-cased first. An answer
 * of another form than the one wanted is a failure, and an object that speaks of something else
 * says as little as an empty body.
 */
export function responseToModels<Model>(
  model: Build<Model>,
  normalize?: boolean,
  form?: Form,
): Step<Model>;
export function responseToModels<Models extends unknown[]>(
  model: Build<Models[number]>,
  normalize?: boolean,
  form?: Form,
): Step<Models>;
export function responseToModels(
  model: Build<unknown>,
  normalize = true,
  form?: Form,
): Step<unknown> {
  return ({ data, error, status, call }) => {
    if (error || data === undefined || data === null || data === '') return { data, error, status };
    const answer = normalize ? PropertyNormalizerUtility.normalize(data) : data;
    const isList = Array.isArray(answer);
    const entries = [answer].flat().filter((entry) => speaksOf(model, entry));
    const hasForm = typeof data === 'object' && (!form || isList === (form === 'list'));
    const isOfOthers = isList && answer.length > 0 && entries.length === 0;
    if (!hasForm || isOfOthers) return notAnswered(call);
    const ours = isList ? entries : entries[0];
    return { data: ours && createModels(model, ours), status };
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
