import { getAdapter } from 'axios';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { httpClient } from '@/api/http/client';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { dispatch } from '@/core/store/store';
import { SecureStore } from '@/platform/secureStore';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import {
  CUSTOMERS,
  signIn,
  signInWithGoogle,
  simulateRestart,
  storedWhenSending,
} from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { accounts } from '../../../sandbox/accounts';
import { bank } from '../../../sandbox/bank/bank';
import type { Trouble } from '../../../sandbox/http/trouble';
import { deleteAccount } from './deleteAccount';

shortenWaits();
const sandbox = testSandbox();
const CASEY = 'casey.cardwell';
const DELETION = '/v5/account/delete-account';
const BY_MAIL = '/v5/quorvel-cards/rewards/giftcards/preferences';
const UNLINK = '/v5/quorvel-cards/customer/unlink';
let app: ReturnType<typeof testApp>;

const messages = () => app.store.getState().toasts.toasts.map(({ message }) => message);
const isLinkedAtBank = () => bank(sandbox().world).some(({ linkedTo }) => linkedTo === CASEY);

/** Casey has a linked card with digital rewards. */
beforeEach(async () => {
  const record = accounts(sandbox().world).get(CASEY)?.record;
  Object.assign(record ?? {}, { hasLinkedAccount: true, eGiftCardRewardsEnabled: true });
  Object.assign(bank(sandbox().world)[0] ?? {}, { linkedTo: CASEY });
  app = testApp();
  await AuthService.deleteAuth();
});

async function beSignedIn(email = CUSTOMERS.cardHolder) {
  await signIn(email);
  await app.rest();
}

/** Deletes the account. Returns whether the app reported success. */
async function isSaidToBeGone(): Promise<boolean> {
  const onSuccess = vi.fn();
  await dispatch(deleteAccount({ onSuccess }));
  return onSuccess.mock.calls.length === 1;
}

test('keeps the account when the card can’t be unlinked', async () => {
  await beSignedIn();
  sandbox().trouble({ path: UNLINK, status: 500 });
  expect(await isSaidToBeGone()).toBe(false);
  await app.rest();
  expect(messages()).toHaveLength(1);
  expect(JSON.stringify(globalThis.__reports)).toContain('"type":"unlink"');
  // The bank has already switched to rewards by mail.
  expect(app.store.getState().account.customer).toMatchObject({
    hasLinkedAccount: true,
    eGiftCardRewardsEnabled: false,
  });
});

test('keeps the account and the card when the bank can’t send the rewards by mail', async () => {
  await beSignedIn();
  const body = { status: 'FAILURE', reasonDescription: 'No postal address.' };
  sandbox().trouble({ path: BY_MAIL, status: 200, body });
  expect(await isSaidToBeGone()).toBe(false);
  expect(messages()).toEqual([expect.stringContaining('No postal address.')]);
  expect(isLinkedAtBank()).toBe(true);
  expect(accounts(sandbox().world).has(CASEY)).toBe(true);
});

test('doesn’t delete the account of a customer who signs in while the phone stores a note', async () => {
  await beSignedIn('flynn.fuller@quorvel.example');
  let finishStoring = () => {};
  const isStored = new Promise<void>((resolve) => {
    finishStoring = resolve;
  });
  const store = vi.spyOn(SecureStore, 'setItem').mockReturnValueOnce(isStored);
  dispatch(deleteAccount({}));
  await vi.waitFor(() => expect(store).toHaveBeenCalled());
  const signedIn = signIn();
  await vi.waitFor(() => expect(AuthService.customerId).toBe(CASEY));
  finishStoring();
  await signedIn;
  await app.rest();
  const { world } = sandbox();
  expect([CASEY, 'flynn.fuller'].map((id) => accounts(world).has(id))).toEqual([true, true]);
});

test.each([
  ['rewards', BY_MAIL],
  ['link', UNLINK],
])(
  'doesn’t go on with the account of a customer who signs in while the bank changes the %s',
  async (_, path) => {
    await beSignedIn();
    const isSent = sandbox().trouble({ path, overtaken: true });
    dispatch(deleteAccount({}));
    await isSent;
    await signIn(CUSTOMERS.new);
    sandbox().clearTrouble();
    await app.rest();
    // The app would finish a step that is noted for this customer, now or at the next start.
    expect(await Keychain.getItem(LocalStore.Unfinished)).not.toContain('nora');
    expect(messages()).toEqual([]);
  },
);

test('says that the card was unlinked when the account couldn’t be deleted', async () => {
  await beSignedIn();
  sandbox().trouble({ path: UNLINK, drop: 'answer' });
  sandbox().trouble({ path: DELETION, status: 500 });
  expect(await isSaidToBeGone()).toBe(false);
  await app.rest();
  expect(messages().at(-1)).toContain('no longer linked');
  expect(app.store.getState().account.customer).toMatchObject({
    hasLinkedAccount: false,
    eGiftCardRewardsEnabled: false,
  });
});

test('reports that the account was deleted only if it was', async () => {
  await beSignedIn();
  sandbox().trouble({ path: DELETION, drop: 'request' });
  expect(await isSaidToBeGone()).toBe(false);
  // The app reads the account again.
  await app.rest();
  sandbox().trouble({ path: DELETION, drop: 'answer' });
  expect(await isSaidToBeGone()).toBe(true);
  await expect(signIn()).rejects.toMatchObject({ status: 401 });
});

test('reports that the account was deleted if the browser has repeated the request by itself', async () => {
  await signInWithGoogle();
  const interceptor = httpClient.interceptors.request.use((request) => {
    if (!request.url?.endsWith(DELETION)) return request;
    const send = getAdapter(request.adapter);
    const sendTwice = (config: typeof request) => send(config).then(() => send(config));
    return { ...request, adapter: sendTwice };
  });
  expect(await isSaidToBeGone()).toBe(true);
  httpClient.interceptors.request.eject(interceptor);
});

test('deletes the account even if the session has expired', async () => {
  // Without a card, because unlinking it would already renew the session.
  await signInWithGoogle();
  const { customerId = '' } = AuthService;
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3_600_000 });
  expect(await isSaidToBeGone()).toBe(true);
  vi.useRealTimers();
  expect(accounts(sandbox().world).has(customerId)).toBe(false);
});

test('deletes the account even if the bank has already unlinked the card', async () => {
  const gwen = 'gwen.gifford';
  const record = accounts(sandbox().world).get(gwen)?.record;
  Object.assign(record ?? {}, { eGiftCardRewardsEnabled: true });
  const holder = bank(sandbox().world).find(({ linkedTo }) => linkedTo === gwen);
  Object.assign(holder ?? {}, { linkedTo: undefined });
  await beSignedIn(`${gwen}@quorvel.example`);
  expect(await isSaidToBeGone()).toBe(true);
});

const LOST = { path: DELETION, drop: 'answer' } as const;

test.each<[string, string, Trouble[]]>([
  ['fails', 'nora.newell', [LOST, { path: '/v5/account', status: 503, times: 99 }]],
  ['is overloaded', 'emery.ellis', [LOST, { path: '/v5/account', status: 429, times: 99 }]],
  ['is slow', 'riley.rowan', [{ path: DELETION, status: 504, late: 60_000 }]],
])(
  'says that it can’t tell while the server %s, and then finds out that the account is gone',
  async (_, name, troubles) => {
    await beSignedIn(`${name}@quorvel.example`);
    for (const trouble of troubles) sandbox().trouble(trouble);
    const deletion = isSaidToBeGone();
    await vi.waitFor(() => expect(messages().join()).toContain('can’t tell'));
    sandbox().clearTrouble();
    expect(await deletion).toBe(true);
  },
);

test('doesn’t sign out the next customer when the response is late', async () => {
  await beSignedIn('flynn.fuller@quorvel.example');
  sandbox().trouble({ path: DELETION, overtaken: true });
  const deletion = isSaidToBeGone();
  await vi.waitFor(() => expect(accounts(sandbox().world).has('flynn.fuller')).toBe(false));
  await AuthService.deleteAuth();
  sandbox().clearTrouble();
  expect(await deletion).toBe(false);
});

describe('when the app is closed during the request', () => {
  const REFUSED = { path: '/v5/auth/refresh', status: 401, times: 2 };
  const password = () => Keychain.getItem(LocalStore.Credentials);

  /** Returns what the phone has stored by then. */
  async function closeWhileDeleting(name: string) {
    await beSignedIn(`${name}@quorvel.example`);
    await Keychain.setItem(LocalStore.Credentials, 'password');
    const stored = storedWhenSending('delete-account');
    await dispatch(deleteAccount({}));
    return stored;
  }

  async function restart(stored?: ReturnType<typeof storedWhenSending>) {
    await simulateRestart({ stored });
    app = testApp();
    await authenticateUser();
    await app.rest();
  }

  test('deletes the customer’s password at the next start', async () => {
    await restart(closeWhileDeleting('parker.poole'));
    expect(await password()).toBeNull();
    expect(await Keychain.getItem(LocalStore.Unfinished)).not.toContain('parker');
  });

  test('keeps the password of an existing account whose session has expired', async () => {
    sandbox().trouble({ path: DELETION, drop: 'request' });
    const stored = closeWhileDeleting('harper.hollis');
    await stored;
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 30 * 24 * 3_600_000 });
    sandbox().trouble(REFUSED);
    await restart(stored);
    vi.useRealTimers();
    expect(await password()).toBe('password');
  });

  test('keeps the password if the account has loaded since', async () => {
    sandbox().trouble({ path: DELETION, drop: 'request' });
    await restart(closeWhileDeleting('harper.hollis'));
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 180_000 });
    await dispatch(getAccountInfo());
    await app.rest();
    sandbox().trouble(REFUSED);
    await restart();
    vi.useRealTimers();
    expect(await password()).toBe('password');
  });
});
