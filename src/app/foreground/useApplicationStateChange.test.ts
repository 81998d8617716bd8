/*
 * Checks which data is loaded again when the app returns from the background, depending on the
 * time away and on who is signed in. The mocked `AppState.onChange` hands the hook's listener to
 * `enter`, through which the tests play the phone. Moving the faked date makes the absence as long
 * as needed, and `app.started` tells which operations began.
 */
import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { AppState, type AppStateStatus } from '@/platform/appState';
import { Location } from '@/platform/location';
import { RemoteConfig } from '@/platform/services/remoteConfig';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { useApplicationStateChange } from './useApplicationStateChange';

testSandbox();
let app: ReturnType<typeof testApp>;
let enter: (state: AppStateStatus) => void;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.spyOn(Location, 'permission');
  vi.spyOn(RemoteConfig, 'fetchAndActivate').mockResolvedValue();
  // Keeps the listener that the hook registers. `enter` is therefore unset until a test has
  // rendered the hook.
  vi.spyOn(AppState, 'onChange').mockImplementation((listener) => {
    enter = listener;
    return () => {};
  });
  await AuthService.deleteAuth();
  app = testApp();
  await authenticateUser();
  await app.rest();
});
afterEach(async () => {
  // Lets running operations finish while the mocks are still in place.
  await app.rest();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const wait = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);

function watchWithProductionIntervals() {
  // The hook picks the length of its minute once, when its effect runs during `renderHook`. The
  // variable can be restored right after that.
  vi.stubEnv('EXPO_PUBLIC_APP_ENV', 'production');
  renderHook(useApplicationStateChange);
  vi.unstubAllEnvs();
}

/** Sends the app to the background and back. Returns the operations that start at once. */
function startedAfter(seconds: number, away: AppStateStatus = 'background') {
  // Empties the list in place, which drops the operations of signing in and starting.
  app.started.length = 0;
  enter(away);
  wait(seconds);
  enter('active');
  return app.started;
}

const OF_CUSTOMERS = ['getSavedList', 'getAccountInfo', 'getAccountRegistries', 'getOffersData'];
const CONTENT = ['getContentPage', 'getPlpFilterContent'];

// The limits are exclusive: 59 seconds are below one minute, 61 are above it, and 601 are just
// above ten.
test.each([
  ['guest', 59, []],
  ['guest', 61, ['getCart']],
  ['guest', 601, ['getCart', ...CONTENT]],
  ['customer', 61, ['getCart', ...OF_CUSTOMERS]],
  ['customer', 601, ['getCart', ...OF_CUSTOMERS, ...CONTENT]],
])('for a %s who returns after %i seconds reloads %j', async (shopper, seconds, reloads) => {
  if (shopper === 'customer') {
    await signIn();
    await app.rest();
  }
  watchWithProductionIntervals();
  // The session is renewed after any absence, even a short one, and after the reloads have been
  // dispatched, so it comes last.
  expect(startedAfter(seconds)).toEqual([...reloads, 'authRefreshCustomer']);
  const times = seconds > 60 ? 1 : 0;
  expect(Location.permission).toHaveBeenCalledTimes(times);
  await vi.waitFor(() => expect(RemoteConfig.fetchAndActivate).toHaveBeenCalledTimes(times));
});

test('updates the push token when the app returns, as notifications may be allowed now', async () => {
  watchWithProductionIntervals();
  globalThis.__reports = [];
  startedAfter(61);
  const told = () => globalThis.__reports?.map(({ call }) => call);
  await vi.waitFor(() => expect(told()).toContain('setPushToken'));
});

test('loads everything even if the session has expired', async () => {
  await signIn();
  await app.rest();
  watchWithProductionIntervals();
  expect(startedAfter(86_400)).toContain('getAccountInfo');
  await app.rest();
  const { resources } = app.store.getState().reads;
  expect(Object.values(resources).flatMap(({ failed }) => failed)).toEqual([]);
  expect(AuthService.isExpired).toBe(false);
});

test('reloads nothing after a look at the notifications, and ignores repeated states', () => {
  watchWithProductionIntervals();
  // Coming back from "inactive" doesn't even renew the session, however long it took.
  expect(startedAfter(601, 'inactive')).toEqual([]);
  enter('background');
  wait(50);
  enter('background');
  // The repeated "background" must not restart the clock: 50 and 11 seconds add up to 61, enough
  // to reload the cart. Counted from the repetition, 11 seconds would only renew the session.
  expect(startedAfter(11)).toEqual(['getCart', 'authRefreshCustomer']);
});
