/*
 * Tests how sign-in, sign-out and token changes decide whose messages reach this phone. Some tests
 * compare the exact order of the marketing calls; others replay those calls with `boundTo` and
 * look only at the resulting profile. Several interrupt a sign-in or sign-out halfway, because the
 * manager waits between its steps and the customer or the token can change meanwhile. Storage and
 * the recorded calls are emptied before each test, since both carry state from one sign-in to the
 * next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { authLogoutCustomer } from '@/api/auth/operations';
import { changeShopper } from '@/core/store/shopperChange';
import { dispatch } from '@/core/store/store';
import { KeyValueStore } from '@/platform/keyValueStore';
import { Marketing } from '@/platform/services/marketing';
import { PushMessaging } from '@/platform/services/messaging';
import { testApp } from '@/testing/app';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { pushNotificationManager } from './pushNotificationManager';
import { fetchAndSetKlaviyoPushToken } from './pushToken';

const sandbox = testSandbox();
const told = () => (globalThis.__reports ?? []).map(({ call }) => call);
const logIn = (id: string) => pushNotificationManager.handleUserLogin(id, `${id}@quorvel.example`);

/**
 * The customer whose messages this phone receives, according to the calls to the marketing service.
 */
function boundTo() {
  // Replays the calls in order, so a later one wins and a reset drops both email and token. For
  // example, setEmail, setPushToken, resetProfile, setEmail ends with an email but no token, which
  // means that no messages arrive.
  let profile: { email?: unknown; token?: unknown } = {};
  for (const { service, call, details } of globalThis.__reports ?? []) {
    if (service !== 'marketing') continue;
    if (call === 'resetProfile') profile = {};
    if (call === 'setEmail') profile.email = details[0];
    if (call === 'setPushToken') profile.token = details[0];
  }
  return profile;
}

beforeEach(async () => {
  await KeyValueStore.clear();
  globalThis.__reports = [];
});

test('moves the phone’s push token to the next customer', async () => {
  const identity = ['setExternalId', 'setEmail', 'setPushToken'];
  await logIn('casey');
  expect(told()).toEqual(identity);
  await pushNotificationManager.handleUserLogout('USER_INITIATED');
  await logIn('nora');
  // The first reset comes from the sign-out. The second comes from Nora's sign-in, which finds
  // Casey's ID still stored and clears the profile before it sets the new identity.
  expect(told()).toEqual([...identity, 'resetProfile', 'resetProfile', ...identity]);
});

test.each([
  ['signs out', () => pushNotificationManager.handleUserLogout('USER_INITIATED')],
  ['loses the session', changeShopper],
])(
  'sends no messages to the phone when the customer %s before it is registered',
  async (_, leave) => {
    // The customer leaves in the middle of the sign-in, after the external ID is set and before
    // the token is registered. The replacement works once, so Nora's sign-in reaches the real
    // `setEmail` again.
    vi.spyOn(Marketing, 'setEmail').mockImplementationOnce(leave);
    await logIn('casey');
    expect(told()).not.toContain('setPushToken');
    await logIn('nora');
    expect(boundTo()).toEqual({ email: 'nora@quorvel.example', token: 'browser' });
  },
);

test('sends messages to the next customer, even if they sign in while the last sign-out is being stored', async () => {
  let end = () => {};
  const noting = new Promise<void>((resolve) => (end = resolve));
  // Holds back the first write, which is the sign-out's note of its type. Nora's whole sign-in
  // runs before `end` releases it, so a reset after that write would remove her token.
  vi.spyOn(KeyValueStore, 'setItem').mockReturnValueOnce(noting);
  const leaving = pushNotificationManager.handleUserLogout('SESSION_EXPIRED');
  await logIn('nora');
  end();
  await leaving;
  expect(boundTo()).toEqual({ email: 'nora@quorvel.example', token: 'browser' });
});

test('keeps the newest push token if it changes during a sign-in', async () => {
  await logIn('casey');
  // The phone's storage still has 'browser' from the first sign-in. The second one starts with
  // that token, and the new one is stored while it is under way, so it has to read the storage
  // again before registering.
  vi.spyOn(PushMessaging, 'getToken').mockResolvedValue('new address');
  const binding = logIn('casey');
  await fetchAndSetKlaviyoPushToken();
  await binding;
  expect(boundTo()).toEqual({ email: 'casey@quorvel.example', token: 'new address' });
  // Another sign-in takes its token from storage, which shows that the new one was also stored and
  // not just sent.
  await logIn('casey');
  expect(boundTo().token).toBe('new address');
  vi.restoreAllMocks();
});

test('registers a new push token although the phone’s storage is full', async () => {
  const logged = watchLogs();
  // Only the first write fails, and here that is the one that stores the token.
  vi.spyOn(KeyValueStore, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  await fetchAndSetKlaviyoPushToken();
  expect(told()).toEqual(['setPushToken']);
  expect(logged()).toContain('The disk is full');
});

test('continues to send messages when signing out fails', async () => {
  const app = testApp();
  const bound = { email: CUSTOMERS.cardHolder, token: 'browser' };
  const isBound = () => vi.waitFor(() => expect(boundTo()).toEqual(bound));
  await signIn();
  await isBound();
  sandbox().trouble({ path: '/v5/auth/logout', status: 500, times: 9 });
  await dispatch(authLogoutCustomer());
  // The sign-out unbinds the phone before its outcome is known. Once it has failed, the customer
  // is still signed in and must be bound again.
  expect(boundTo()).not.toHaveProperty('token');
  await isBound();
  await app.rest();
});
