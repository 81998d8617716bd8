import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { authLogoutCustomer } from '@/api/auth/operations';
import { httpClient } from '@/api/http/client';
import { mobileApi } from '@/api/http/service';
import { UIMessages } from '@/core/constants/messages';
import { reasonOf } from '@/core/errors/reason';
import { dispatch } from '@/core/store/store';
import { EventBus } from '@/platform/eventBus';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { testStore } from '@/testing/store';
import { revokeToken } from '../../../sandbox/http/tokens';
import { AuthService } from './AuthService';
import { renewSession } from './renewSession';

const sandbox = testSandbox();

let renewals = 0;
httpClient.interceptors.request.use((config) => {
  if (config.url?.endsWith('auth/refresh')) renewals += 1;
  return config;
});

/** Timers of a second or more. They only end when the test ends them. */
let pauses: { delay: number; end: () => void }[];

beforeEach(async () => {
  const { moments } = testStore({ stores: () => ({ selectedStoreId: '' }) });
  await AuthService.deleteAuth();
  await signIn();
  await vi.waitFor(() => expect(moments).toContain('afterAccountLoaded'));
  pauses = [];
  const { setTimeout } = globalThis;
  vi.stubGlobal('setTimeout', (end: () => void, delay = 0) =>
    delay < 1000 ? setTimeout(end, delay / 100) : pauses.push({ delay, end }),
  );
  sandbox().trouble({ path: '/v5/auth/refresh', drop: 'request', times: 1000 });
});
afterEach(async () => {
  sandbox().clearTrouble();
  await renewSession();
  vi.unstubAllGlobals();
});

/** Waits for a pause of this length. Returns a function that ends it. */
async function nextPause(delay: number) {
  const isMeant = (pause: { delay: number }) => pause.delay === delay;
  await vi.waitFor(() => expect(pauses.some(isMeant)).toBe(true));
  return () => {
    for (const { end } of pauses.filter(isMeant)) end();
  };
}

test('keeps trying with growing pauses until the service answers', async () => {
  const { accessToken } = AuthService;
  const renewal = renewSession();
  for (const seconds of [1, 2, 4, 8, 16, 30]) (await nextPause(seconds * 1000))();
  sandbox().clearTrouble();
  await renewal;
  expect(AuthService.isCustomer).toBe(true);
  expect(AuthService.accessToken).not.toBe(accessToken);
});

test('lets a request fail after 15 seconds, and tries again at once with the next one', async () => {
  revokeToken(sandbox().world, AuthService.accessToken ?? '');
  const request = mobileApi.get('account');
  await nextPause(1000);
  (await nextPause(15_000))();
  const { error, status } = await request;
  expect(status).toBe(401);
  expect(reasonOf(error)).toBe(UIMessages.NO_CONNECTION);

  sandbox().clearTrouble();
  expect((await mobileApi.get('account')).status).toBe(200);
});

test.each([
  ['a sign-in', () => signIn(CUSTOMERS.new)],
  ['a sign-out', () => dispatch(authLogoutCustomer()).unwrap()],
])('%s during a pause isn’t delayed, and ends the renewal', async (_, change) => {
  const renewal = renewSession();
  const endPause = await nextPause(1000);
  await change();
  const before = renewals;
  const restored = vi.fn();
  const stop = EventBus.on('connection:restored', restored);
  endPause();
  await renewal;
  stop();
  expect(renewals).toBe(before);
  expect(restored).toHaveBeenCalledOnce();
});
