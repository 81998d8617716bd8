import { httpClient } from '@/api/http/client';
import type { Trouble } from '../../sandbox/http/trouble';

/**
 * Makes the sandbox carry out the next change only after the app has given up, or at `clearTrouble`.
 * The simulated browser supports no request timeouts, so Node sends the change.
 */
export function makeLate(
  sandbox: { trouble: (trouble: Trouble) => void },
  method: string,
  path: string,
): void {
  sandbox.trouble({ method, path, late: 60_000 });
  const interceptor = httpClient.interceptors.request.use((request) => {
    if (request.method?.toUpperCase() !== method) return request;
    httpClient.interceptors.request.eject(interceptor);
    return { ...request, adapter: 'http', timeout: 4_900 };
  });
}
