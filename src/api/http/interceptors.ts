import {
  AxiosError,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
  isAxiosError,
} from 'axios';
import { setConnectionError } from '@/core/errors/slice';
import { withoutSecrets } from '@/core/reports/cleanError';
import { selectOnlyRefreshes } from '@/core/store/reads';
import { type AppStore, getState } from '@/core/store/store';
import { AppState, sleepInFront } from '@/platform/appState';
import { EventBus, ONLY_FAILED_DATA } from '@/platform/eventBus';
import { type HttpMetric, HttpMetrics } from '@/platform/services/performance';
import { BotDefence } from './botDefence';
import { httpClient } from './client';

interface Trace {
  start: number;
  metric: HttpMetric;
}

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The read runs in the background, so a timeout doesn't show an alert. */
    inBackground?: boolean;
    /**
     * The response belongs to the shopper who sent the request. So after a lost session, the request
     * isn't sent again for the next shopper.
     */
    isPersonal?: boolean;
    /** Returns a 401 without renewing the session, because it tells that the account is gone. */
    withoutRenewal?: boolean;
  }
  interface InternalAxiosRequestConfig {
    trace?: Trace;
  }
}

/**
 * In milliseconds. Quicker responses are delayed, because a loading indicator that only flashes
 * looks like a fault.
 */
const MIN_RESPONSE_TIME = 500;

/** In milliseconds. When the shopper returns to the app, the phone may not be connected yet. */
const TIME_TO_CONNECT = 2_000;

async function prepareRequest(config: InternalAxiosRequestConfig) {
  const { url = '', method = 'GET', headers } = config;
  const metric = await HttpMetrics.start(withoutSecrets(url), method.toUpperCase() as 'GET');
  headers.set(await BotDefence.protectedHeadersResponse(url));
  headers.set('x-platform', 'android');
  return { ...config, trace: { start: performance.now(), metric } };
}

async function endTrace({ trace }: InternalAxiosRequestConfig, response?: AxiosResponse) {
  const contentType = response?.headers['content-type'];
  await trace?.metric.stop({
    status: response?.status,
    contentType: contentType ? String(contentType) : null,
  });
}

let isConnected = true;

function noteConnection(isNow: boolean): void {
  const isBack = isNow && !isConnected;
  isConnected = isNow;
  if (isBack) EventBus.emit('data:outdated', ONLY_FAILED_DATA);
}

const timeSince = ({ trace }: InternalAxiosRequestConfig) =>
  performance.now() - (trace?.start ?? 0);

async function finishResponse(response: AxiosResponse): Promise<AxiosResponse> {
  noteConnection(true);
  const { config } = response;
  BotDefence.checkProtectedResponse(config.url, response);
  await endTrace(config, response);
  const elapsed = timeSince(config);
  if (elapsed < MIN_RESPONSE_TIME) await sleepInFront(MIN_RESPONSE_TIME - elapsed);
  return response;
}

/**
 * Marks a timeout as such if Android reports it as a lost connection. That happens if it takes too long
 * to connect, or to send or receive a lot of data.
 */
function recognizeTimeout(failure: AxiosError): void {
  const { config, response, code } = failure;
  if (!config?.timeout || response || code !== AxiosError.ERR_NETWORK) return;
  if (timeSince(config) >= config.timeout) failure.code = AxiosError.ECONNABORTED;
}

/**
 * Whether to show an alert about a timeout. Changes don't need one, because their pages report the
 * outcome. Neither do reads for which no page is waiting, and those that were sent before the shopper
 * returned to the app, or just then, when the phone may not be connected yet.
 */
const isWorthTelling = ({ method, inBackground, trace }: InternalAxiosRequestConfig) =>
  method === 'get' &&
  !inBackground &&
  !selectOnlyRefreshes(getState()) &&
  (trace?.start ?? 0) > AppState.returnedAt() + TIME_TO_CONNECT;

/**
 * Adds headers, performance traces and the connection alert to all requests. Call this once, when
 * the store is created.
 */
export function setupInterceptors({ dispatch }: Pick<AppStore, 'dispatch'>): void {
  async function fail(failure: unknown): Promise<never> {
    if (isAxiosError(failure) && failure.config) {
      recognizeTimeout(failure);
      const { config, response, code } = failure;
      // An error response doesn't end an outage. Otherwise, while some requests get an error and others
      // no response, the page in front would repeat them forever.
      if (!response) noteConnection(false);
      if (response) BotDefence.checkProtectedResponse(config.url, response);
      await endTrace(config, response);
      if (code === AxiosError.ECONNABORTED && isWorthTelling(config)) {
        dispatch(setConnectionError());
      }
    }
    throw failure;
  }

  httpClient.interceptors.request.use(prepareRequest);
  httpClient.interceptors.response.use(finishResponse, fail);
}
