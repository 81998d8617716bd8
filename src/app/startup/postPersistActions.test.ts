/*
 * Starts the app against a sandbox server and compares the operations that begin, and their order,
 * for guests, customers, expired sessions and a server that opens none. The session lives in
 * `AuthService`, outside the test app, so a test can sign in first and `start` can then build a
 * new app that finds the customer. The last two tests call `openMissingSession` and `catchUp`
 * directly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { EventBus } from '@/platform/eventBus';
import { RemoteConfig } from '@/platform/services/remoteConfig';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { catchUp, openMissingSession, postPersistActions } from './postPersistActions';

const sandbox = testSandbox();

beforeEach(async () => {
  vi.spyOn(RemoteConfig, 'fetchAndActivate').mockResolvedValue();
  await AuthService.deleteAuth();
});

/**
 * `loadShop` starts these before `postPersistActions` first waits, so they lead the list whatever
 * happens to the session.
 */
const WITHOUT_A_SESSION = ['getContentPage', 'getPlpFilterContent', 'getStores', 'getThem'];
const WITH_A_SESSION = ['notifications', 'settings', 'getVisaInfoSettings', 'getCart', 'getMenus'];
/** A new session has already started loading the settings and the cart. */
const WITH_A_NEW_SESSION = ['notifications', 'getVisaInfoSettings', 'getMenus'];
const FOR_CUSTOMERS = [
  'getSavedList',
  'getOrders',
  'getOnlineOrders',
  'getAccountInfo',
  'getAccountRegistries',
  'getOffersData',
];
/**
 * Dispatched outside the check for a session, so it starts even when no session could be opened.
 */
const LAST = 'getRecentlyViewedProducts';

/** Starts the app. Returns the operations that started once there was a session, in order. */
async function start() {
  const app = testApp();
  await postPersistActions();
  // Copied before the app comes to rest, so that operations started later don't count.
  const started = [...app.started];
  await app.rest();
  expect(started).toHaveLength(new Set(started).size);
  // Checked on the whole list, because a new session starts the cart before "notifications" and
  // the slice below cuts it off.
  expect(started.includes('getCart')).toBe(AuthService.isAuthenticated);
  expect(started.slice(0, 4)).toEqual(WITHOUT_A_SESSION);
  expect(RemoteConfig.fetchAndActivate).toHaveBeenCalled();
  return started.slice(started.indexOf('notifications'));
}

test('opens a guest session on a new phone and loads what guests need', async () => {
  expect(await start()).toEqual([...WITH_A_NEW_SESSION, LAST]);
  expect(AuthService.isGuest).toBe(true);
});

test('loads all account data for a returning customer', async () => {
  testApp();
  await signIn();
  expect(await start()).toEqual([...WITH_A_SESSION, ...FOR_CUSTOMERS, LAST]);
});

test('loads only what guests need if the customer’s session has expired', async () => {
  testApp();
  await signIn();
  sandbox().trouble({ path: '/v5/auth/refresh', status: 401, times: 2 });
  expect(await start()).toEqual([...WITH_A_NEW_SESSION, LAST]);
});

test('loads nothing that needs a session if none can be opened', async () => {
  sandbox().trouble({ path: '/v5/auth/guest', status: 500 });
  expect(await start()).toEqual(['notifications', LAST]);
});

test.each([
  { status: 503 },
  { status: 429 },
  { status: 403 },
  { status: 200, body: {} },
  { empty: true },
  { drop: 'answer' as const },
])('requests a guest session again after the response %j', async (trouble) => {
  sandbox().trouble({ path: '/v5/auth/guest', ...trouble });
  const app = testApp();
  const missing = vi.fn();
  // The menus were skipped while there was no session, so they load through `catchUp` once the new
  // session is open.
  const stop = [EventBus.on('auth:missing', missing), EventBus.on('connection:restored', catchUp)];
  await postPersistActions();
  expect(missing).toHaveBeenCalledOnce();
  // Fakes just the pause in `openMissingSession`. Real timers return before the request is
  // awaited.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const isOpened = openMissingSession(missing.mock.lastCall?.[0]);
  await vi.advanceTimersByTimeAsync(2_000);
  vi.useRealTimers();
  await isOpened;
  await app.rest();
  for (const end of stop) end();
  expect(AuthService.isGuest).toBe(true);
  expect(app.started).toContain('getMenus');
  // The error is set for status 0, which among these cases comes from the dropped answer.
  expect(app.store.getState().errors.hasConnectionError).toBe('drop' in trouble);
});

test('doesn’t load anything twice if the connection comes back while the app is starting', async () => {
  const app = testApp();
  await signIn();
  await app.rest();
  app.started.length = 0;
  catchUp();
  const started = app.started.filter((name) => name !== 'getThem');
  expect(started).toContain('getCart');
  // The first round is still loading, so a second call mustn't start the same operations again.
  catchUp();
  expect(app.started.filter((name) => name !== 'getThem')).toEqual(started);
  await app.rest();
});
