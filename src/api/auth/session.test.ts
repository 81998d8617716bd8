/*
 * Runs guest sessions, sign-in, sign-out and renewal through the store against a sandbox server,
 * and checks the outcome in the store, in AuthService, in the keychain and in the list of requests
 * sent. `beforeEach` drops the last session and creates a new `app`. Tests then bring it into a
 * starting state as a guest, a customer or a restarted app, arrange trouble for a path if they
 * need it, and act. The helpers empty the shared lists, so that assertions count only what
 * follows.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { httpClient } from '@/api/http/client';
import { setupInterceptors } from '@/api/http/interceptors';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { renewSession } from '@/api/session/renewSession';
import { LocalStore } from '@/core/config/storageKeys';
import { sleep } from '@/core/sleep';
import { watchShopper } from '@/core/store/shopperChange';
import { dispatch } from '@/core/store/store';
import { EventBus } from '@/platform/eventBus';
import { SecureStore } from '@/platform/secureStore';
import { testSandbox } from '@/testing/sandbox';
import { simulateRestart } from '@/testing/session';
import { testStore } from '@/testing/store';
import { PASSWORD } from '../../../sandbox/accounts';
import { identityToken } from '../../../sandbox/google';
import { readToken } from '../../../sandbox/http/tokens';
import { authenticateUser } from './authenticateUser';
import { AuthThirdPartyProviderEnum } from './models';
import {
  authDeleteCustomer,
  authGuestCustomer,
  authLogoutCustomer,
  authThirdPartyCustomer,
  emailAuthCustomer,
} from './operations';
import { authRefreshCustomer } from './refresh';
import { selectIsCustomer, selectIsGuest, selectIsPendingAuth } from './selectors';

const sandbox = testSandbox();
const stores = { stores: () => ({ selectedStoreId: '101' }) };
const CUSTOMER = 'casey.cardwell@quorvel.example';

/** The paths of all requests sent, and their tokens. */
const sent: string[] = [];
/**
 * Holds the Authorization header of the request at the same index in `sent`, but only while both
 * lists are emptied together. `beforeEach` and `restart` empty `sent` alone, so a test that
 * compares tokens has to start with `beSignedIn`.
 */
const tokens: unknown[] = [];
// Axios runs request interceptors in reverse order of registration. This one is registered before
// `setupInterceptors` is called, so it runs after any that are added there and sees the header as
// it is sent.
httpClient.interceptors.request.use((config) => {
  sent.push(config.url?.split('/v5/')[1] ?? '');
  tokens.push(config.headers.Authorization);
  return config;
});
setupInterceptors({ dispatch });

let app: ReturnType<typeof testStore>;

beforeEach(async () => {
  // This clock advances a second with each reading, so that no response is delayed.
  let now = 0;
  // The readings are 1000, 2000, 3000 and so on, starting again for each test. Timers aren't
  // replaced, so pauses and `sleep` still take real time.
  vi.spyOn(performance, 'now').mockImplementation(() => {
    now += 1000;
    return now;
  });
  await AuthService.deleteAuth();
  app = testStore(stores);
  // After a failed renewal, stored credentials lead to the biometric screen instead of a toast, so
  // those of an earlier test would change the outcome.
  await Keychain.deleteItem(LocalStore.Credentials);
  globalThis.__reports = [];
  sent.length = 0;
});

const events = () =>
  (globalThis.__reports ?? [])
    .filter(({ service, call }) => service === 'analytics' && call === 'logEvent')
    .map(({ details }) => details[0]);

const signIn = (email = CUSTOMER, options: object = {}) =>
  app.store.dispatch(emailAuthCustomer({ payload: { email, password: PASSWORD }, ...options }));

/**
 * The account is still loading when the sign-in resolves. Without the wait, its request and its
 * moment could land in the lists after they were emptied. Setting the length to 0 keeps the same
 * arrays, which the app goes on filling.
 */
async function beSignedIn() {
  await signIn();
  await vi.waitFor(() => expect(app.moments).toContain('afterAccountLoaded'));
  app.moments.length = 0;
  sent.length = 0;
  tokens.length = 0;
}

/**
 * Leaves the session stored but not yet renewed, so `isAuthenticated` is false until
 * `authenticateUser` has run. The store is new too, so its moments start empty.
 */
async function restart() {
  await simulateRestart();
  app = testStore(stores);
  sent.length = 0;
}

test('opens a guest session on a new phone and notifies the features', async () => {
  await authenticateUser();
  expect(app.select(selectIsGuest)).toBe(true);
  expect(AuthService.isGuest).toBe(true);
  expect(app.moments).toEqual(['clearShopper', 'afterGuestSession']);
});

test('keeps a guest session that can’t be renewed until it is refused', async () => {
  const rewrite = (answer: unknown) => ({ ...Object(answer), refreshToken: null });
  // Neither guest response has a refresh token. The second `authenticateUser` therefore has
  // nothing to renew with and keeps the session without a request. Only after the refusal is noted
  // does the third open another.
  sandbox().trouble({ path: '/v5/auth/guest', times: 2, rewrite });
  await authenticateUser();
  await authenticateUser();
  expect(sent).toEqual(['auth/guest']);
  AuthService.noteRefusal();
  await authenticateUser();
  expect(sent).toEqual(['auth/guest', 'auth/guest']);
});

test('only a change of shopper invalidates requests in flight', async () => {
  const hasLeft = watchShopper();
  await authenticateUser();
  await authenticateUser();
  expect(hasLeft()).toBe(false);
  await signIn();
  expect(hasLeft()).toBe(true);
});

describe('email sign-in', () => {
  test('turns the guest into a customer and loads the account', async () => {
    await authenticateUser();
    const onSuccess = vi.fn();
    await signIn(CUSTOMER, { onSuccess });
    expect(onSuccess).toHaveBeenCalledOnce();
    expect(app.select(selectIsCustomer)).toBe(true);
    // The first two moments, `clearShopper` and `afterGuestSession`, come from opening the guest
    // session. A guest who signs in keeps their data, so no second `clearShopper` follows.
    expect(app.moments.slice(2)).toEqual(['afterSignIn']);
    expect(events()).toContain('sign_in_success');
    await vi.waitFor(() => expect(app.store.getState().account.customer?.firstName).toBe('Casey'));
    expect(app.moments).toContain('afterAccountLoaded');
  });

  // Each row has an email address, the trouble for the login path, a part of the expected message
  // and the expected event. With `{}`, the sandbox answers by itself, according to the account.
  // The rows also fix which text wins: a message in the body is shown even with status 401, while
  // a 403 for a disabled account without a message gets the general text. Status 200 with a state
  // but no tokens is a failure too.
  test.each([
    ['wrong@quorvel.example', {}, 'this information does not match our records', 'sign_in_error'],
    [CUSTOMER, { status: 401, body: {} }, 'does not match our records', 'sign_in_error'],
    ['lane.lockhart@quorvel.example', {}, 'has been locked', 'sign_in_locked_error'],
    ['uma.underhill@quorvel.example', {}, 'not been verified', 'sign_in_unverified_error'],
    ['reese.renfro@quorvel.example', {}, 'Password reset', 'sign_in_password_reset_error'],
    [CUSTOMER, { status: 429 }, 'Something went wrong', 'sign_in_error'],
    [CUSTOMER, { status: 502, body: { message: 'Busy' } }, 'Busy', 'sign_in_error'],
    [CUSTOMER, { drop: 'request' as const }, 'check your connection', 'sign_in_error'],
    [CUSTOMER, { status: 200, body: { state: 'New' } }, 'Something went wrong', 'sign_in_error'],
    [
      CUSTOMER,
      { status: 200, body: { state: 'Disabled', message: 'Call us.' } },
      'Call us.',
      'sign_in_error',
    ],
    [
      CUSTOMER,
      { status: 403, body: { state: 'Disabled' } },
      'Something went wrong',
      'sign_in_error',
    ],
    [
      CUSTOMER,
      { status: 401, body: { state: 'Disabled', message: 'Call us.' } },
      'Call us.',
      'sign_in_error',
    ],
    [CUSTOMER, { status: 403, body: '<p>Blocked</p>' }, 'Something went wrong', 'sign_in_error'],
  ])('explains why %s can’t sign in (response: %j)', async (email, trouble, text, event) => {
    await authenticateUser();
    if (Object.keys(trouble).length) sandbox().trouble({ path: '/v5/auth/login', ...trouble });
    const onError = vi.fn();
    await signIn(email, { onError });
    expect(onError).toHaveBeenCalledExactlyOnceWith(expect.stringContaining(text));
    expect(events()).toContain(event);
    expect(AuthService.isGuest).toBe(true);
    expect(app.select(selectIsPendingAuth)).toBe(false);
  });

  test('clears the previous customer’s data when another customer signs in', async () => {
    await beSignedIn();
    // The same customer signing in again isn't a change of shopper, so their data stays. Only the
    // different address below clears it.
    await signIn(CUSTOMER);
    expect(app.moments).not.toContain('clearShopper');
    await signIn('nora.newell@quorvel.example');
    expect(app.moments.slice(-3)).toContain('clearShopper');
  });

  test('isn’t undone by an earlier request for a guest session', async () => {
    await Promise.all([signIn(), app.store.dispatch(authGuestCustomer())]);
    expect(AuthService.isCustomer).toBe(true);
    expect(app.select(selectIsCustomer)).toBe(true);
  });

  test('stores the credentials only for biometric sign-in', async () => {
    const payload = { email: CUSTOMER, password: PASSWORD };
    await app.store.dispatch(emailAuthCustomer({ payload: { ...payload, useBioAuth: true } }));
    // The stored string has only the address and the password, in this order, and not the
    // `useBioAuth` flag. A later sign-in without the flag deletes it.
    expect(await Keychain.getItem(LocalStore.Credentials)).toBe(JSON.stringify(payload));
    await app.store.dispatch(emailAuthCustomer({ payload }));
    expect(await Keychain.getItem(LocalStore.Credentials)).toBeNull();
  });
});

describe('sign-in with a provider', () => {
  const identityOf = (email: string) => ({
    idToken: identityToken({ email }),
    provider: AuthThirdPartyProviderEnum.GOOGLE,
    email,
  });

  test('creates an account, or asks to merge it with an existing one', async () => {
    await authenticateUser();
    // Both sign-ins share these callbacks and their counts. A single `onSuccess` at the end
    // therefore also proves that the first sign-in, with a known address, didn't report success.
    const callbacks = { onSuccess: vi.fn(), onError: vi.fn(), onSecondaryError: vi.fn() };
    const known = identityOf(CUSTOMER);
    await app.store.dispatch(authThirdPartyCustomer({ payload: known, ...callbacks }));
    expect(callbacks.onSecondaryError).toHaveBeenCalledOnce();
    expect(callbacks.onError).not.toHaveBeenCalled();

    const payload = identityOf('gale.harrow@quorvel.example');
    await app.store.dispatch(authThirdPartyCustomer({ payload, ...callbacks }));
    expect(callbacks.onSuccess).toHaveBeenCalledOnce();
    expect(app.store.getState().auth).toMatchObject({ isSocialSignIn: true, isCustomer: true });
  });

  test('deletes the password that the last customer stored for fingerprint sign-in', async () => {
    await Keychain.setItem(LocalStore.Credentials, 'the last customer’s');
    const payload = identityOf('gale.harrow@quorvel.example');
    await app.store.dispatch(authThirdPartyCustomer({ payload })).unwrap();
    expect(await Keychain.getItem(LocalStore.Credentials)).toBeNull();
  });

  test('sends nothing while another customer is signed in', async () => {
    await beSignedIn();
    const payload = identityOf('other@quorvel.example');
    await app.store.dispatch(authThirdPartyCustomer({ payload }));
    expect(sent).toEqual([]);
    expect(app.store.getState().toasts.toasts[0]?.message).toContain('Mismatched email');
  });

  test('ignores upper and lower case when comparing email addresses', async () => {
    await beSignedIn();
    const payload = identityOf(CUSTOMER.toUpperCase());
    await app.store.dispatch(authThirdPartyCustomer({ payload })).unwrap();
    expect(app.store.getState().auth.isSocialSignIn).toBe(true);
  });
});

describe('sign-out', () => {
  test('opens a guest session without any data of the customer', async () => {
    await beSignedIn();
    const { customerKey } = AuthService;
    await app.store.dispatch(authLogoutCustomer());
    expect(app.select(selectIsGuest)).toBe(true);
    expect(AuthService.customerKey).not.toBe(customerKey);
    // The first three moments belong to the sign-out, and the last two to the new guest session.
    // `beforeSignOut` has to come first, while the customer's data hasn't been cleared yet.
    expect(app.moments).toEqual([
      'beforeSignOut',
      'clearShopper',
      'afterSignOut',
      'clearShopper',
      'afterGuestSession',
    ]);
  });

  test('removes the customer’s ids even if the new guest session has none', async () => {
    await beSignedIn();
    // This response lacks the ids and the refresh token. If it were merged into the old session,
    // the customer's values would survive in the guest's.
    const body = { accessToken: 'guest', userType: 'Guest' };
    sandbox().trouble({ path: '/v5/auth/guest', status: 200, body });
    await app.store.dispatch(authLogoutCustomer());
    const { accessToken, customerId, customerKey, refreshToken } = AuthService;
    expect([accessToken, customerId, customerKey, refreshToken]).toEqual([
      'guest',
      undefined,
      undefined,
      undefined,
    ]);
    expect(await Keychain.getItem(LocalStore.RefreshToken)).toBeNull();
  });

  test('isn’t undone by an account that was still loading', async () => {
    await beSignedIn();
    // Holds the account's response back until `clearTrouble`, so that it arrives after the
    // sign-out has finished and has to be dropped.
    sandbox().trouble({ path: '/v5/account', overtaken: true });
    const loading = app.store.dispatch(getAccountInfo());
    await app.store.dispatch(authLogoutCustomer());
    sandbox().clearTrouble();
    await loading;
    expect(app.store.getState().account.customer).toBeNull();
    expect(app.moments).not.toContain('afterAccountLoaded');
  });

  test('changes nothing if the server returns an error', async () => {
    await signIn();
    sandbox().trouble({ path: '/v5/auth/logout', status: 500, times: 2 });
    await app.store.dispatch(authLogoutCustomer());
    expect(app.select(selectIsCustomer)).toBe(true);
    expect(AuthService.isCustomer).toBe(true);
    expect(app.store.getState().toasts.toasts).toMatchObject([{ icon: 'alert' }]);
  });

  test.each([{ drop: 'answer' as const }, { status: 500, late: 1 }])(
    'succeeds even after the response %j',
    async (trouble) => {
      await signIn();
      sandbox().trouble({ path: '/v5/auth/logout', ...trouble });
      await app.store.dispatch(authLogoutCustomer());
      expect(app.select(selectIsGuest)).toBe(true);
      expect(app.store.getState().toasts.toasts).toEqual([]);
    },
  );

  test('during a renewal ends the renewed session on the server', async () => {
    await beSignedIn();
    await restart();
    let renewed = '';
    // The server has already issued the new refresh token when `rewrite` sees it, but the app
    // doesn't get the response until `clearTrouble`. The sign-out starts in between. If it used
    // the old token, the renewed session would live on at the server.
    sandbox().trouble({
      path: '/v5/auth/refresh',
      overtaken: true,
      rewrite(answer) {
        renewed = (answer as { refreshToken: string }).refreshToken;
        return answer;
      },
    });
    const renewal = authenticateUser();
    await vi.waitFor(() => expect(renewed).not.toBe(''));
    const signOut = app.store.dispatch(authLogoutCustomer());
    // Long enough to fail if the sign-out doesn't wait for the renewal.
    await sleep(100);
    sandbox().clearTrouble();
    await Promise.all([signOut, renewal]);
    // The renewed token must be unknown to the server, and a single logout request must have been
    // enough for that.
    expect(readToken(sandbox().world, 'refresh', renewed)).toBeUndefined();
    expect(sent.filter((path) => path === 'auth/logout')).toHaveLength(1);
    expect(app.select(selectIsGuest)).toBe(true);
  });

  test('opens a guest session after the account was deleted', async () => {
    await beSignedIn();
    await app.store.dispatch(authDeleteCustomer());
    expect(AuthService.isGuest).toBe(true);
    expect(app.moments).toEqual([
      'afterDeletion',
      'clearShopper',
      'afterSignOut',
      'clearShopper',
      'afterGuestSession',
    ]);
  });
});

describe('a refresh', () => {
  test('lets requests succeed that were sent before it finished', async () => {
    await beSignedIn();
    await restart();
    sandbox().trouble({ path: '/v5/auth/refresh', delay: 300 });
    const renewal = authenticateUser();
    const { payload } = await app.store.dispatch(getAccountInfo());
    expect(payload).toMatchObject({ email: CUSTOMER });
    await renewal;
  });

  test('keeps the customer signed in after a restart', async () => {
    await signIn();
    await restart();
    expect(AuthService.isAuthenticated).toBe(false);
    await authenticateUser();
    expect(app.select(selectIsCustomer)).toBe(true);
    expect(app.moments).toEqual([]);
  });

  test('waits until a slow phone has loaded the stored session', async () => {
    await signIn();
    // Keeps the original function. The mock below would call itself without end if it read
    // `getItem` from `SecureStore`.
    const { getItem } = SecureStore;
    const reading = vi.spyOn(SecureStore, 'getItem');
    await simulateRestart({
      load() {
        reading.mockImplementation(async (key) => {
          await sleep(20);
          return getItem(key);
        });
        AuthService.init();
      },
    });
    await authenticateUser();
    reading.mockRestore();
    expect(AuthService.isCustomer).toBe(true);
  });

  test('without a network keeps the session for the next attempt', async () => {
    await signIn();
    await restart();
    // Without a response there is no status, so `refreshAuthWithRetries` returns after the first
    // attempt instead of using all three, and the operation returns the error before it reaches
    // `deleteAuth`. The stored token is then still there for the second `authenticateUser`.
    sandbox().trouble({ path: '/v5/auth/refresh', drop: 'request' });
    await authenticateUser();
    expect(AuthService.hasValidRefreshToken).toBe(true);
    expect(app.moments).toEqual([]);
    await authenticateUser();
    expect(app.select(selectIsCustomer)).toBe(true);
  });

  // In both cases the attempt fails without a refusal, so `tokenInDoubt` keeps the token that was
  // sent. If the server has replaced that token, it refuses the next attempt with it. The
  // operation then takes the new tokens for lost and leaves the session unchanged while
  // `AuthService.isAccepted` holds.
  test.each([
    ['is lost', { drop: 'answer' as const }],
    ['is a gateway’s error', { status: 502, late: 1 }],
  ])('whose response %s doesn’t end the session before it expires', async (_, trouble) => {
    await beSignedIn();
    sandbox().trouble({ path: '/v5/auth/refresh', ...trouble });
    await authenticateUser();
    expect(await authenticateUser()).toBe(true);
    const { payload } = await app.store.dispatch(getAccountInfo());
    expect(payload).toMatchObject({ email: CUSTOMER });

    // Once the access token is refused as well, nothing is left to keep, and a guest session
    // follows.
    sandbox().trouble({ path: '/v5/account', status: 401 });
    await app.store.dispatch(getAccountInfo());
    expect(AuthService.isGuest).toBe(true);
  });

  test('succeeds on the third attempt', async () => {
    await signIn();
    // Attempts 1 and 2 fail, each followed by a pause of 500 ms, and attempt 3 gets the new token,
    // so this test takes at least a second.
    sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 2 });
    const { refreshToken } = AuthService;
    await authenticateUser();
    expect(AuthService.isCustomer).toBe(true);
    expect(AuthService.refreshToken).not.toBe(refreshToken);
  });

  test('that fails three times asks the customer to sign in again', async () => {
    await beSignedIn();
    // Three failures use up `MAX_ATTEMPTS`, so the last status 500 is returned and the session
    // ends. The status isn't a refusal and the shopper isn't a guest, so they are offered a
    // sign-in. No credentials are stored, which makes it a toast.
    sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
    await authenticateUser();
    expect(app.store.getState().toasts.toasts[0]).toMatchObject({ actionLabel: 'Login' });
    expect(events()).toContain('auth_refresh_error');
    await vi.waitFor(() => expect(app.select(selectIsGuest)).toBe(true));
    // The order is the reverse of a sign-out's, because a failed renewal deletes the session
    // before it calls `beforeSignOut`.
    expect(app.moments.slice(0, 2)).toEqual(['clearShopper', 'beforeSignOut']);
  });

  test('that fails offers biometric sign-in to customers who use it', async () => {
    const payload = { email: CUSTOMER, password: PASSWORD, useBioAuth: true };
    await app.store.dispatch(emailAuthCustomer({ payload }));
    sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
    await authenticateUser();
    expect(app.store.getState().screen.showBioAuthScreen).toBe(true);
    expect(app.store.getState().toasts.toasts).toEqual([]);
  });

  test('that is refused is sent once more with a new guest session, then ends the session', async () => {
    await beSignedIn();
    // A refusal isn't retried in the loop of `refreshAuthWithRetries`. Instead, a guest session is
    // opened and the same renewal is sent again, which is refused too. The later count of 2 makes
    // sure that no third one follows while the final guest session is being opened.
    sandbox().trouble({ path: '/v5/auth/refresh', status: 401, times: 2 });
    await authenticateUser();
    expect(sent.slice(0, 3)).toEqual(['auth/refresh', 'auth/guest', 'auth/refresh']);
    await vi.waitFor(() => expect(app.select(selectIsPendingAuth)).toBe(false));
    expect(sent.filter((path) => path === 'auth/refresh')).toHaveLength(2);
    expect(AuthService.isGuest).toBe(true);
    expect(app.store.getState().toasts.toasts).toMatchObject([{ actionLabel: 'Login' }]);
  });

  test('that is refused when the app starts ends the session silently', async () => {
    await signIn();
    await restart();
    // After the restart, `isCustomer` is still false when the refusal is handled, so no message
    // for a signed-out customer appears. The other offer is only for failures that aren't
    // refusals, so neither applies.
    sandbox().trouble({ path: '/v5/auth/refresh', status: 401, times: 2 });
    await authenticateUser();
    expect(AuthService.isGuest).toBe(true);
    expect(app.store.getState().toasts.toasts).toEqual([]);
  });

  test('that is accepted the second time keeps the customer signed in', async () => {
    await beSignedIn();
    sandbox().trouble({ path: '/v5/auth/refresh', status: 401 });
    await authenticateUser();
    expect(sent).toEqual(['auth/refresh', 'auth/guest', 'auth/refresh']);
    // The three requests carry two different tokens, and the second renewal must not repeat the
    // first one's. It is the new guest session that makes the difference.
    expect(new Set(tokens).size).toBe(2);
    expect(tokens[2]).not.toBe(tokens[0]);
    expect(app.moments).toEqual([]);
    expect(AuthService.isCustomer).toBe(true);
    expect(app.select(selectIsCustomer)).toBe(true);
  });

  test('requested twice at the same time is sent once', async () => {
    await beSignedIn();
    await Promise.all([authenticateUser(), authenticateUser()]);
    expect(sent).toEqual(['auth/refresh']);
    expect(app.select(selectIsCustomer)).toBe(true);
  });

  test('that is slow neither delays nor undoes a sign-in', async () => {
    await authenticateUser();
    // The guest's renewal would take a minute, so the sign-in has to finish while `isRefreshing`
    // is still true. Its late response must not turn the customer back into a guest.
    sandbox().trouble({ path: '/v5/auth/refresh', late: 60_000 });
    const renewal = authenticateUser();
    await signIn();
    expect(app.store.getState().auth.isRefreshing).toBe(true);
    sandbox().clearTrouble();
    await renewal;
    expect(AuthService.isCustomer).toBe(true);
    expect(app.select(selectIsCustomer)).toBe(true);
  });

  // The limit lies at 300 seconds: with 299 left the token is renewed, with 301 it is kept and
  // nothing is sent.
  test.each([
    [299, ['auth/refresh']],
    [301, []],
  ])('with %i seconds left sends the requests %j', async (timeToLive, expected) => {
    await beSignedIn();
    EventBus.on('auth:refresh', renewSession);
    AuthService.handleAuthResponse({ data: { accessToken: 'a1', timeToLive } });
    AuthService.refreshAuth();
    await vi.waitFor(() => expect(app.store.getState().auth.isRefreshing).toBe(false));
    expect(sent).toEqual(expected);
  });

  test('with an outdated token does nothing', async () => {
    await beSignedIn();
    // The token differs from the one in AuthService, so the operation returns `UNCHANGED` before
    // it sends anything.
    await app.store.dispatch(authRefreshCustomer('an older one'));
    expect(AuthService.isCustomer).toBe(true);
    expect(app.select(selectIsCustomer)).toBe(true);
  });
});
