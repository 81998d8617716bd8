import { httpClient } from '@/api/http/client';
import type { Sandbox } from '../../sandbox/server';

/**
 * Carries out the next change only after the app has given up, or as soon as the sandbox's trouble is
 * cleared. The simulated browser supports no request timeouts, so Node sends the change.
 */
export function makeLate(sandbox: Sandbox, path: string, method?: string): void {
  sandbox.trouble({ method, path, late: 60_000 });
  const pattern = new RegExp(`${path.replaceAll('*', '.*')}$`);
  const interceptor = httpClient.interceptors.request.use((request) => {
    // Other changes, such as those after a sign-in, aren't late.
    if (request.method === 'get' || !pattern.test(request.url ?? '')) return request;
    httpClient.interceptors.request.eject(interceptor);
    return { ...request, adapter: 'http', timeout: 4_900 };
  });
}
