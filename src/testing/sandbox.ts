import { getAdapter } from 'axios';
import { afterAll, afterEach, beforeAll } from 'vitest';
import { httpClient } from '@/api/http/client';
import { type Sandbox, startSandbox } from '../../sandbox/server';

const { adapter } = httpClient.defaults;
// happy-dom sends no content length with a DELETE request, so the server couldn't read its body.
httpClient.defaults.adapter = (request) =>
  getAdapter(request.method === 'delete' && request.data ? 'http' : adapter)(request);

/**
 * Starts a new sandbox for a test file. It receives all requests of the app:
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
