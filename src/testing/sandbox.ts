import { afterAll, afterEach, beforeAll } from 'vitest';
import { httpClient } from '@/api/http/client';
import { type Sandbox, startSandbox } from '../../sandbox/server';

// The test browser doesn't say how long the body of a DELETE is, which a server then can't read.
httpClient.interceptors.request.use((request) =>
  request.method === 'delete' && request.data ? { ...request, adapter: 'http' } : request,
);

/**
 * A fresh sandbox for a test file, where all requests of the app arrive:
 *
 *   const sandbox = testSandbox();
 *   test('…', async () => {
 *     sandbox().trouble({ path: '/v5/stores', status: 500 });
 */
export function testSandbox(): () => Sandbox {
  let sandbox: Sandbox;
  beforeAll(async () => {
    const { port } = new URL(process.env.EXPO_PUBLIC_SANDBOX_URL ?? '');
    sandbox = await startSandbox({ port: Number(port) });
  });
  afterEach(() => sandbox.clearTrouble());
  afterAll(() => sandbox.close());
  return () => sandbox;
}
