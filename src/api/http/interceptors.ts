import { type AxiosResponse, type InternalAxiosRequestConfig, isAxiosError } from 'axios';
import { setConnectionError } from '@/core/errors/slice';
import { sleep } from '@/core/format/sleep';
import { withoutSecrets } from '@/core/reports/cleanError';
import type { AppStore } from '@/core/store/store';
import { type HttpMetric, HttpMetrics } from '@/platform/performance';
import { BotDefence } from './botDefence';
import { httpClient } from './client';

interface Trace {
  start: number;
  metric: HttpMetric;
}

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Nobody waits for the answer: no alert tells that it hasn't come. */
    isUnasked?: boolean;
  }
  interface InternalAxiosRequestConfig {
    trace?: Trace;
  }
}

/** Loaders that flash by look like a fault, so an answer shows after half a second at the earliest. */
const SHORTEST_ANSWER = 500;

async function leave(config: InternalAxiosRequestConfig) {
  const { url = '', method = 'GET', headers } = config;
  const metric = await HttpMetrics.start(withoutSecrets(url), method.toUpperCase() as 'GET');
  headers.set(await BotDefence.protectedHeadersResponse(url));
  headers.set('x-platform', 'android');
  return { ...config, trace: { start: performance.now(), metric } };
}

async function endTrace({ trace }: InternalAxiosRequestConfig, answer?: AxiosResponse) {
  const contentType = answer?.headers['content-type'];
  await trace?.metric.stop({
    status: answer?.status,
    contentType: contentType ? String(contentType) : null,
  });
}

async function arrive(answer: AxiosResponse): Promise<AxiosResponse> {
  const { config } = answer;
  BotDefence.checkProtectedResponse(config.url, answer);
  await endTrace(config, answer);
  const elapsed = performance.now() - (config.trace?.start ?? 0);
  if (elapsed < SHORTEST_ANSWER) await sleep(SHORTEST_ANSWER - elapsed);
  return answer;
}

/** What every call passes on its way out and back. Called once, when the store is made. */
export function setupInterceptors({ dispatch }: Pick<AppStore, 'dispatch'>): void {
  async function fail(failure: unknown): Promise<never> {
    if (isAxiosError(failure) && failure.config) {
      const { config, response, code } = failure;
      if (response) BotDefence.checkProtectedResponse(config.url, response);
      await endTrace(config, response);
      if (code === 'ECONNABORTED' && !config.isUnasked) dispatch(setConnectionError());
    }
    throw failure;
  }

  httpClient.interceptors.request.use(leave);
  httpClient.interceptors.response.use(arrive, fail);
}
