// Building blocks of the API services. Each call combines a request with the expected shape of its
// response:
//
//   getCart: () => modelOf(mobileApi.get(API_PATHS.cart), CartModel)

import type { ServiceResult } from '@/core/errors/requestError';
import type { Build } from '@/core/records/record';
import { apiUrl, HttpRequestUtility, JSON_BODY, type Options } from './request';
import { handleErrorResponse, type PassOn, requestAction, responseToModels } from './responseSteps';

type Params = Record<string, unknown>;

/** Sends requests to paths of the mobile API, with JSON bodies. */
export const mobileApi = {
  get: (path: string, params?: Params, options?: Options) =>
    HttpRequestUtility.get(apiUrl(path), params, options),
  post: (path: string, body?: object, options?: Options) =>
    HttpRequestUtility.post(apiUrl(path), body, { ...JSON_BODY, ...options }),
  put: (path: string, body: object, options?: Options) =>
    HttpRequestUtility.put(apiUrl(path), body, { ...JSON_BODY, ...options }),
  delete: (path: string, body?: object, options?: Options) =>
    HttpRequestUtility.delete(apiUrl(path), body, { ...(body && JSON_BODY), ...options }),
};

/**
 * Pass this as `normalize` if the response already has the record's property names. Otherwise they
 * are converted to camelCase.
 */
export const AS_SENT = false;

/** Turns an empty body into undefined. */
const recordOrNone: PassOn = (result) => ({ ...result, data: result.data || undefined });

/** Returns the response as a record. */
export const modelOf = <T>(request: Promise<ServiceResult>, model: Build<T>, normalize?: boolean) =>
  requestAction(
    request,
    responseToModels(model, normalize, 'record'),
    recordOrNone,
    handleErrorResponse,
  );

/** Returns the response as a list of records. */
export const modelsOf = <T>(
  request: Promise<ServiceResult>,
  model: Build<T>,
  normalize?: boolean,
) =>
  requestAction(
    request,
    responseToModels<T[]>(model, normalize, 'list'),
    recordOrNone,
    handleErrorResponse,
  );

/** Returns the response unchanged, for requests whose response body hardly matters. */
export const answerOf = <Data = unknown>(request: Promise<ServiceResult>) =>
  requestAction<Data>(request, handleErrorResponse);

/** For changes whose response has no body. `data` is true if the change was made. */
export const doneOf = async (request: Promise<ServiceResult>): Promise<ServiceResult<true>> => {
  const { data: _, ...result } = await answerOf(request);
  return result.error ? result : { ...result, data: true };
};
