import { AxiosError, getAdapter } from 'axios';
import { expect, onTestFinished, vi } from 'vitest';
import { httpClient } from '@/api/http/client';
import { untilSettled } from '@/core/store/operation';
import type { Sandbox } from '../../sandbox/server';

/**
 * Carries out the next change only after the app has given up, or as soon as the sandbox's trouble is
 * cleared. The app gives up when the change has arrived at the sandbox, however long that takes.
 */
export function makeLate(sandbox: Sandbox, path: string, method?: string): void {
  const hasArrived = sandbox.trouble({ method, path, late: 60_000 });
  const pattern = new RegExp(`${path.replaceAll('*', '.*')}$`);
  const interceptor = httpClient.interceptors.request.use((request) => {
    // Other changes, such as those after a sign-in, aren't late.
    if (request.method === 'get' || !pattern.test(request.url ?? '')) return request;
    httpClient.interceptors.request.eject(interceptor);
    const timeout = hasArrived.then(() => {
      throw new AxiosError('The request timed out', AxiosError.ECONNABORTED, request, {});
    });
    const send = getAdapter(request.adapter);
    return { ...request, adapter: (sent) => Promise.race([send(sent), timeout]) };
  });
}

type Call = Promise<unknown> & { requestId: string };

/**
 * Repeats a late change. Returns the second attempt as soon as it is in doubt too, because the app hasn't
 * found the first one after ten seconds.
 */
export async function repeatLate<Second extends Call>(first: Call, repeat: () => Second) {
  const isReplaced = untilSettled(first);
  const second = repeat();
  await isReplaced;
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 10_000 });
  onTestFinished(() => void vi.useRealTimers());
  expect(await untilSettled(second)).toBeUndefined();
  return { second };
}
