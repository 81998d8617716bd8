/*
 * Sends requests through the shared `httpClient` with its real interceptors and checks what they
 * add, delay, report and keep out of the logs. `sandbox().trouble` makes a path slow, failing or
 * silent, and some tests replace the adapter to fail in a precise way. Each test gets a new store,
 * but the interceptors and their note of whether the connection is up last for the whole run, so a
 * test that depends on that note must first bring it into a known state.
 */
import { type AxiosAdapter, AxiosError } from 'axios';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { getAddresses } from '@/api/addresses/operations';
import { emailAuthCustomer } from '@/api/auth/operations';
import { addPaymentMethod, getPaymentMethods } from '@/api/payment-methods/operations';
import { AuthService } from '@/api/session/AuthService';
import { sleep } from '@/core/sleep';
import { inBackground } from '@/core/store/refresh';
import { dispatch } from '@/core/store/store';
import { EventBus } from '@/platform/eventBus';
import { HttpMetrics } from '@/platform/services/performance';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { PASSWORD } from '../../../sandbox/accounts';
import { formatPath } from './botDefence';
import { httpClient } from './client';
import { setupInterceptors } from './interceptors';
import { apiUrl, HttpRequestUtility } from './request';

const sandbox = testSandbox();
const platforms: unknown[] = [];
// Axios runs request interceptors in reverse order of registration. Registered before
// `setupInterceptors`, this one runs last and sees the header as it is sent.
httpClient.interceptors.request.use((config) => {
  platforms.push(config.headers['x-platform']);
  return config;
});
// Called once rather than before each test, because every call adds another set of interceptors to
// the same client.
setupInterceptors({ dispatch });

const logged = watchLogs();

let app: ReturnType<typeof testStore>;
beforeEach(() => {
  app = testStore({ stores: () => ({ selectedStoreId: '' }) });
});

const openGuestSession = () => HttpRequestUtility.post(apiUrl('auth/guest'));

/**
 * A failed request returns an `error` instead of throwing, so its time can be measured too.
 */
async function timeOf(call: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await call();
  return performance.now() - start;
}

test('delays a quick response to half a second, but not a failure', async () => {
  // Slightly less than `MIN_RESPONSE_TIME`, because a timer and `performance.now()` needn't agree
  // to the millisecond.
  expect(await timeOf(openGuestSession)).toBeGreaterThan(495);
  // On a busy machine, the first attempts can take longer.
  await vi.waitFor(async () => {
    // Set up again in each attempt, because the previous request has used it up.
    sandbox().trouble({ path: '/v5/auth/guest', status: 500 });
    expect(await timeOf(openGuestSession)).toBeLessThan(400);
  });
});

test('sends the same platform header with every request, even if the caller sets another one', async () => {
  const headers = { 'x-platform': 'ios' };
  await HttpRequestUtility.post(apiUrl('auth/guest'), null, { headers });
  expect(platforms.at(-1)).toBe('android');
});

test('shows the connection alert when a read times out, unless it runs in the background', async () => {
  // No other test uses this path, because the requests may reach the sandbox after this test.
  sandbox().trouble({ path: '/v5/stores', delay: 200, times: 3 });
  // happy-dom doesn't support timeouts.
  const options = { adapter: 'http', timeout: 50 };
  // The two requests that must stay quiet come first. Once the alert is shown, they could no
  // longer prove anything.
  await HttpRequestUtility.get(apiUrl('stores'), {}, { ...options, inBackground: true });
  // The page reports what became of a change.
  await HttpRequestUtility.post(apiUrl('stores'), null, options);
  expect(app.store.getState().errors.hasConnectionError).toBe(false);
  const { error, status } = await HttpRequestUtility.get(apiUrl('stores'), {}, options);
  expect(status).toBeUndefined();
  expect(error?.status).toBe(0);
  expect(app.store.getState().errors.hasConnectionError).toBe(true);
});

test('shows no connection alert while the app only refreshes data', async () => {
  const { adapter } = httpClient.defaults;
  // The client is shared, so the tests that follow need the original adapter back.
  onTestFinished(() => void Object.assign(httpClient.defaults, { adapter }));
  httpClient.defaults.adapter = async (config) => {
    throw new AxiosError('timeout', AxiosError.ECONNABORTED, config);
  };
  const hasAlert = () => app.store.getState().errors.hasConnectionError;
  await app.store.dispatch(inBackground(getAddresses()));
  expect(hasAlert()).toBe(false);
  // Now a read that isn't a mere refresh runs at the same time, so `selectOnlyRefreshes` no longer
  // holds back the alert.
  await Promise.all([
    app.store.dispatch(inBackground(getAddresses())),
    app.store.dispatch(getPaymentMethods()),
  ]);
  expect(hasAlert()).toBe(true);
});

test.each([
  ['a timeout if its time was over', 1, true],
  ['a lost connection if it failed earlier', 30_000, false],
])('counts a request without a response as %s', async (_, timeout, hasTimedOut) => {
  // Android reports both as a network error.
  const adapter: AxiosAdapter = async (config) => {
    // Five milliseconds are more than the timeout of 1 and far less than 30,000. So the same
    // network error counts as a timeout only in the first case.
    await sleep(5);
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
  };
  const { error } = await HttpRequestUtility.get(apiUrl('stores'), {}, { adapter, timeout });
  expect(error?.hasTimedOut).toBe(hasTimedOut);
});

test('reports once that the connection is back, but not after an error response', async () => {
  const reports: number[] = [];
  const stop = EventBus.on('data:outdated', (since) => reports.push(since));
  sandbox().trouble({ path: '/v5/auth/guest', drop: 'request', times: 2 });
  sandbox().trouble({ path: '/v5/auth/guest', status: 500 });
  // The first two requests get no response and the third a 500, which doesn't end the outage. The
  // fourth succeeds and reports once, and the fifth finds the connection already up. As the first
  // request fails, it doesn't matter how earlier tests left the connection.
  for (const expected of [[], [], [], [0], [0]]) {
    await openGuestSession();
    expect(reports).toEqual(expected);
  }
  stop();
});

test.each([
  ['https://api.quorvel.com/v5/cart/12/items', '/v5/cart'],
  ['https://api.quorvel.com', ''],
  ['https://localhost:8787/v5/cart', undefined],
])('passes the address %s to the bot protection as %s', (address, prefix) => {
  // In the first case, the id 12 and what follows it are cut off. The address on another host
  // gives no path at all.
  expect(formatPath(address)).toBe(prefix);
});

test('hides a card number in an address from logs and performance reports', async () => {
  const card = '6006491234567890123';
  const measured = vi.spyOn(HttpMetrics, 'start');
  const { error } = await HttpRequestUtility.delete(apiUrl(`wallet/giftCards/${card}`));
  // The metric gets the address before the request is sent, so the number must be masked by then,
  // not just in the error.
  expect(measured).toHaveBeenCalledWith(expect.stringMatching(/giftCards\/\*+$/), 'DELETE');
  expect(`${error?.url} ${logged()}`).not.toContain(card);
});

test('never logs tokens, passwords, card numbers or request bodies', async () => {
  const email = 'casey.cardwell@quorvel.example';
  await app.store.dispatch(emailAuthCustomer({ payload: { email, password: 'Wrong-Pass-1' } }));
  // This sign-in succeeds, so `AuthService` holds real tokens to search the logs for.
  await app.store.dispatch(emailAuthCustomer({ payload: { email, password: PASSWORD } }));
  const body = { cardType: 'Visa', cardNumber: '4111 1111 1111 1111', securityCode: '737' };
  sandbox().trouble({
    path: '/v5/payment/saved-payments',
    status: 400,
    body: { errors: ['Card 4111111111111111 was declined'] },
  });
  await app.store.dispatch(addPaymentMethod({ payload: body }));

  // Proves that logs were captured. With an empty log, the checks below would pass without testing
  // anything.
  expect(logged()).toContain('"service":"analytics"');
  expect(logged()).toContain('"service":"crashReports"');
  // `4111` begins the card number both with spaces, as in the request, and without, as in the
  // server's error. The field name `securityCode` stands for the request body as a whole.
  for (const secret of [
    'Wrong-Pass-1',
    PASSWORD,
    btoa(`${email}:Wrong-Pass-1`),
    AuthService.accessToken,
    AuthService.refreshToken,
    AuthService.customerKey,
    '4111',
    'securityCode',
  ]) {
    // A token that was never set couldn't show up in the logs, so its check would mean nothing.
    expect(secret).toBeTruthy();
    expect(logged()).not.toContain(secret);
  }
});
