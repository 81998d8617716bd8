// What the API services are made of, a request and the form of its answer:
//
//   getCart: () => modelOf(mobileApi.get(API_PATHS.cart), CartModel)

import type { ServiceResult } from '@/core/errors/requestError';
import type { Build } from '@/core/records/record';
import { handleErrorResponse, type PassOn, requestAction, responseToModels } from './answer';
import { apiUrl, HttpRequestUtility, JSON_BODY, type Options } from './request';

type Params = Record<string, unknown>;

/** Requests to the mobile API by path; bodies go as JSON. */
export const mobileApi = {
  get: (path: string, params?: Params, options?: Options) =>
    HttpRequestUtility.get(apiUrl(path), params, options),
  post: (path: string, body?: object, options?: Options) =>
    HttpRequestUtility.post(apiUrl(path), body, { ...JSON_BODY, ...options }),
  put: (path: string, body: object, params?: Params) =>
    HttpRequestUtility.put(apiUrl(path), body, { ...JSON_BODY, params }),
  delete: (path: string, body?: object) =>
    HttpRequestUtility.delete(apiUrl(path), body, body && JSON_BODY),
};

/** For answers whose keys are the records' own; otherwise they are camel-cased first. */
export const AS_SENT = false;

/** An empty body is no record. */
const recordOrNone: PassOn = (result) => ({ ...result, data: result.data || undefined });

/** The answer as a record. */
export const modelOf = <T>(request: Promise<ServiceResult>, model: Build<T>, normalize?: boolean) =>
  requestAction(
    request,
    responseToModels(model, normalize, 'record'),
    recordOrNone,
    handleErrorResponse,
  );

/** The answer as a list of records. */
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

/** The answer as it came, whatever its form: for commands, whose answer is hardly read. */
export const answerOf = <Data = unknown>(request: Promise<ServiceResult>) =>
  requestAction<Data>(request, handleErrorResponse);
