/*
 * Tests that the phone's push token moves from one customer to the next and isn't registered for
 * someone who leaves during the sign-in. Both tests read the recorded calls to the platform
 * services, which are emptied before each test together with the storage.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { beginSession } from '@/core/store/session';
import { KeyValueStore } from '@/platform/keyValueStore';
import { pushNotificationManager } from './pushNotificationManager';

const told = () => (globalThis.__reports ?? []).map(({ call }) => call);
const logIn = (id: string) => pushNotificationManager.handleUserLogin(id, `${id}@quorvel.example`);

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

test('who leaves before the phone is bound gets no messages on it', async () => {
  const binding = logIn('casey');
  await vi.waitFor(() => expect(told()).toContain('setEmail'));
  // The new session begins during the pause after `setEmail`, so the sign-in stops before it
  // registers the token or stores Casey's ID. Nora's sign-in therefore finds no previous customer
  // and needs no reset.
  beginSession();
  await binding;
  expect(told()).not.toContain('setPushToken');
  await logIn('nora');
  expect(told()).not.toContain('resetProfile');
});
