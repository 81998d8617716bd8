// What the API services are made of, a request and the form of its answer:
//
//   getCart: () => modelOf(mobileApi.get(API_PATHS.cart), CartModel)

import type { ServiceResult } from '@/core/errors/requestError';
import {
  apiUrl,
  HttpRequestUtility,
  handleErrorResponse,
  JSON_BODY,
  requestAction,
  responseToModels,
} from './request';

type Params = Record<string, unknown>;

/** Requests to the mobile API by path; bodies go as JSON. */
export const mobileApi = {
  get: (path: string, params?: Params) => HttpRequestUtility.get(apiUrl(path), params),
  post: (path: string, body?: object) => HttpRequestUtility.post(apiUrl(path), body, JSON_BODY),
  put: (path: string, body: object, params?: Params) =>
    HttpRequestUtility.put(apiUrl(path), body, { ...JSON_BODY, params }),
  delete: (path: string) => HttpRequestUtility.delete(apiUrl(path)),
};

type Model<T> = (source: unknown) => T;

/** For answers whose keys are the records' own; otherwise they are camel-cased first. */
export const AS_SENT = false;

/** The answer as a record. */
export const modelOf = <T>(request: Promise<ServiceResult>, model: Model<T>, normalize?: boolean) =>
  requestAction(request, responseToModels(model, normalize), handleErrorResponse);

/** The answer as a list of records. */
export const modelsOf = <T>(
  request: Promise<ServiceResult>,
  model: Model<T>,
  normalize?: boolean,
) => requestAction(request, responseToModels<T[]>(model, normalize), handleErrorResponse);

/** The answer as it came. */
export const answerOf = <Data = unknown>(request: Promise<ServiceResult>) =>
  requestAction<Data>(request, handleErrorResponse);
