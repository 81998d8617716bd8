import { beforeEach, expect, test, vi } from 'vitest';
import { authLogoutCustomer } from '@/api/auth/operations';
import { beginSession } from '@/core/store/session';
import { dispatch } from '@/core/store/store';
import { KeyValueStore } from '@/platform/keyValueStore';
import { PushMessaging } from '@/platform/messaging';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { pushNotificationManager } from './pushNotificationManager';
import { fetchAndSetKlaviyoPushToken } from './pushToken';

const sandbox = testSandbox();
const told = () => (globalThis.__reports ?? []).map(({ call }) => call);
const logIn = (id: string) => pushNotificationManager.handleUserLogin(id, `${id}@quorvel.example`);

/** Whom a message to a customer reaches now: what the marketing service holds of this phone. */
function boundTo() {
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

test('the push address of the phone follows the customer', async () => {
  const identity = ['setExternalId', 'setEmail', 'setPushToken'];
  await logIn('casey');
  expect(told()).toEqual(identity);
  await pushNotificationManager.handleUserLogout('USER_INITIATED');
  await logIn('nora');
  expect(told()).toEqual([...identity, 'resetProfile', 'resetProfile', ...identity]);
});

test.each([
  ['signs out', () => pushNotificationManager.handleUserLogout('USER_INITIATED')],
  ['has lost the session', beginSession],
])('who %s before the phone is bound gets no messages on it', async (_, leave) => {
  const binding = logIn('casey');
  await vi.waitFor(() => expect(told()).toContain('setEmail'));
  await leave();
  await binding;
  expect(told()).not.toContain('setPushToken');
  await logIn('nora');
  expect(boundTo()).toEqual({ email: 'nora@quorvel.example', token: 'browser' });
});

test('who signs in while the phone still notes that another has left gets the messages', async () => {
  let end = () => {};
  const noting = new Promise<void>((resolve) => (end = resolve));
  vi.spyOn(KeyValueStore, 'setItem').mockReturnValueOnce(noting);
  const leaving = pushNotificationManager.handleUserLogout('SESSION_EXPIRED');
  await logIn('nora');
  end();
  await leaving;
  expect(boundTo()).toEqual({ email: 'nora@quorvel.example', token: 'browser' });
});

test('an address that the phone gets meanwhile is the one that stays', async () => {
  await logIn('casey');
  vi.spyOn(PushMessaging, 'getToken').mockResolvedValue('new address');
  const binding = logIn('casey');
  await fetchAndSetKlaviyoPushToken();
  await binding;
  expect(boundTo()).toEqual({ email: 'casey@quorvel.example', token: 'new address' });
  await logIn('casey');
  expect(boundTo().token).toBe('new address');
  vi.restoreAllMocks();
});

test('who could not sign out goes on getting messages', async () => {
  const app = testApp();
  const bound = { email: CUSTOMERS.cardHolder, token: 'browser' };
  const isBound = () => vi.waitFor(() => expect(boundTo()).toEqual(bound));
  await signIn();
  await isBound();
  sandbox().trouble({ path: '/v5/auth/logout', status: 500, times: 9 });
  await dispatch(authLogoutCustomer());
  expect(boundTo()).not.toHaveProperty('token');
  await isBound();
  await app.rest();
});
