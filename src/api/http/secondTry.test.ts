/*
 * Tests what happens to requests whose session has expired or was revoked: whether the session is
 * renewed, and which requests are sent again. An interceptor on the shared client lists each
 * attempt in `sent`, including renewals and repeats, so the tests can count them. Each test starts
 * signed in with an empty list, then ages or revokes the session on the sandbox's side, while the
 * app still holds its old tokens.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { API_PATHS } from '@/api/paths';
import { AuthService } from '@/api/session/AuthService';
import { UIMessages } from '@/core/constants/messages';
import { reasonOf } from '@/core/errors/reason';
import { selectToast } from '@/core/messages/toasts';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { testStore } from '@/testing/store';
import { accounts } from '../../../sandbox/accounts';
import { revokeToken } from '../../../sandbox/http/tokens';
import { httpClient } from './client';
import { queuedApi } from './queuedApi';
import { mobileApi } from './service';

const sandbox = testSandbox();

const sent: string[] = [];
httpClient.interceptors.request.use((config) => {
  // Keeps the method and the path after `/v5/`, for example 'POST auth/refresh'.
  sent.push(`${config.method?.toUpperCase()} ${config.url?.split('/v5/')[1]}`);
  return config;
});
const timesSent = (request: string) => sent.filter((one) => one === request).length;

let app: ReturnType<typeof testStore>;

beforeEach(async () => {
  app = testStore({ stores: () => ({ selectedStoreId: '' }) });
  await AuthService.deleteAuth();
  await signIn();
  // Signing in also loads the account. The list is emptied only after that, or those requests
  // would be counted in the test.
  await vi.waitFor(() => expect(app.moments).toContain('afterAccountLoaded'));
  sent.length = 0;
});

function waitHalfAnHour() {
  const { world } = sandbox();
  // Moves only the server's clock, by 31 minutes. `later` is an offset from `Date.now()`, so the
  // clock keeps running, and also follows a faked `Date`.
  const later = world.now().getTime() + 1_860_000 - Date.now();
  world.now = () => new Date(Date.now() + later);
}

/** Ends the session on the server, as a new password does. */
function revokeSession() {
  // Both tokens are revoked, so that the session can't be renewed with the refresh token either.
  const { accessToken = '', refreshToken = '' } = AuthService;
  for (const token of [accessToken, refreshToken]) revokeToken(sandbox().world, token);
}

const profile = (firstName: string) => ({
  firstName,
  lastName: 'C',
  birthdayMonth: 1,
  birthdayDay: 2,
});
/**
 * Reads the sandbox's accounts directly, which adds no request to `sent`.
 */
const nameOnServer = () => accounts(sandbox().world).get('casey.cardwell')?.record.firstName;

test('renews an expired session once for all requests, and sends each of them once more', async () => {
  waitHalfAnHour();
  const paths = [API_PATHS.account, API_PATHS.addresses, API_PATHS.orders, API_PATHS.cart];
  const results = await Promise.all(paths.map((path) => mobileApi.get(path)));
  expect(results.map(({ status }) => status)).toEqual([200, 200, 200, 200]);
  expect(timesSent('POST auth/refresh')).toBe(1);
  // Four refused reads, one renewal and four repeats.
  expect(sent).toHaveLength(9);
});

test('keeps the order of changes that are sent again', async () => {
  const account = queuedApi();
  waitHalfAnHour();
  const changes = ['Ada', 'Bea'].map((name) => account.post(API_PATHS.account, profile(name)));
  for (const { status } of await Promise.all(changes)) expect(status).toBe(200);
  expect(nameOnServer()).toBe('Bea');
  // 'Ada' is sent twice, before and after the renewal. 'Bea' waits in the queue meanwhile and is
  // sent once, with the new session.
  expect(timesSent('POST account')).toBe(3);
});

test('doesn’t send a change again if renewing the session has taken minutes', async () => {
  waitHalfAnHour();
  const isRenewing = sandbox().trouble({ path: '/v5/auth/refresh', overtaken: true });
  const change = mobileApi.post(API_PATHS.account, profile('Dora'));
  await isRenewing;
  // The clock may jump only once the renewal has reached the server, so that the two minutes pass
  // during it. Only `Date` is faked: real timers still have to run for the answers to arrive.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 120_000 });
  sandbox().clearTrouble();
  expect(reasonOf((await change).error)).toBe(UIMessages.NO_CONNECTION);
  vi.useRealTimers();
  expect(timesSent('POST account')).toBe(1);
});

test('doesn’t renew a session again that the service refuses at once', async () => {
  const body = { message: 'The access token has expired' };
  sandbox().trouble({ path: '/v5/account', status: 401, body, times: 1000 });
  for (let i = 0; i < 5; i += 1) {
    const results = [mobileApi.get('account'), mobileApi.post('account', profile('Cleo'))];
    for (const { status, error } of await Promise.all(results)) {
      expect(status).toBe(401);
      // The service's message is about tokens.
      expect(reasonOf(error)).toBe(UIMessages.GENERIC_ERROR);
    }
  }
  expect(timesSent('POST auth/refresh')).toBe(1);
  // One renewal, two repeats in the first round, and ten first attempts from five rounds of two
  // requests. Later rounds add neither renewals nor repeats.
  expect(sent).toHaveLength(1 + 2 + 5 * 2);
});

test('after a lost session, sends only reads that are the same for everyone to the guest', async () => {
  revokeSession();
  const [forAnyone, personal, change] = await Promise.all([
    mobileApi.get(API_PATHS.cart),
    queuedApi().get(API_PATHS.account),
    mobileApi.post(API_PATHS.account, profile('Dora')),
  ]);
  expect(AuthService.isGuest).toBe(true);
  expect(forAnyone.status).toBe(200);
  expect([personal.status, change.status]).toEqual([401, 401]);
  expect(reasonOf(change.error)).toBe(UIMessages.SESSION_ENDED);
  expect([timesSent('GET account'), timesSent('POST account')]).toEqual([1, 1]);
  expect(app.select(selectToast)).toMatchObject({ actionLabel: 'Login' });
});

test('tells a guest whose session was lost that a change wasn’t made', async () => {
  // The setup has signed in to an account, so that session must go before `authenticateUser` can
  // start one for a guest.
  await AuthService.deleteAuth();
  await authenticateUser();
  revokeSession();
  await mobileApi.delete(API_PATHS.cart);
  expect(timesSent('DELETE cart')).toBe(1);
  expect(app.select(selectToast)).toMatchObject({ message: UIMessages.SESSION_ENDED });
});
