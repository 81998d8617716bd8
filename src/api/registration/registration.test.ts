/*
 * Runs sign-ups against the sandbox, including lost responses and failing servers. The tests judge
 * a sign-up by its callbacks, the requests that were sent, the recorded reports and the link in
 * the verification email. Opening that link and then signing in proves that the account really
 * exists. The recorded bodies and reports are shared by all tests, so they are emptied before each
 * one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { selectIsCustomer } from '@/api/auth/selectors';
import { httpClient } from '@/api/http/client';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { selectToast } from '@/core/messages/toasts';
import { dispatch } from '@/core/store/store';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { testStore } from '@/testing/store';
import { PASSWORD } from '../../../sandbox/accounts';
import { enrollUser } from './operations';

shortenWaits();
const sandbox = testSandbox();
const bodies: unknown[] = [];
// Records the body of each request before it is sent. The number of bodies shows how many requests
// a test made.
httpClient.interceptors.request.use((config) => {
  bodies.push(config.data);
  return config;
});

let app: ReturnType<typeof testStore>;
beforeEach(async () => {
  app = testStore({ stores: () => ({ selectedStoreId: '101' }) });
  globalThis.__reports = [];
  await authenticateUser();
  // Comes after the authentication, so that nothing sent during it counts in the tests.
  bodies.length = 0;
});

const reported = (service: string) =>
  (globalThis.__reports ?? []).filter((report) => report.service === service);

/**
 * Takes the first address containing "verify" from the marketing reports, up to the closing quote.
 * Empty if no such email was requested.
 */
const mailedLink = () =>
  /https?:[^"]+verify[^"]+/.exec(JSON.stringify(reported('marketing')))?.[0] ?? '';

const form = (email: string) => ({
  firstName: 'Ira',
  lastName: 'Inlet',
  email,
  password: PASSWORD,
  optin: true,
});

test('a new customer can sign in after opening the emailed link', async () => {
  const payload = form('ira.inlet@quorvel.example');
  const onSuccess = vi.fn();
  // The empty city must not be sent, and the month "07" must arrive as the number 7.
  await dispatch(enrollUser({ payload: { ...payload, city: '', birthMonth: '07' }, onSuccess }));
  expect(onSuccess).toHaveBeenCalledOnce();
  const { optin: addToEmailList, ...details } = payload;
  // The form's optin field is sent under the name addToEmailList. A single body also shows that a
  // sign-up with a clear answer makes no further request.
  expect(bodies).toEqual([{ ...details, addToEmailList, birthdayMonth: 7 }]);
  expect(app.store.getState().toasts.toasts[0]?.message).toContain('verification email');
  expect(app.store.getState().account.showVerificationMessage).toBe(true);

  // Until the link is opened, the account exists but can't be used to sign in.
  await expect(signIn(payload.email)).rejects.toHaveProperty('raw.data.state', 'Unverified');
  await fetch(mailedLink());
  await signIn(payload.email);
  expect(app.select(selectIsCustomer)).toBe(true);
  // The customer's details may arrive after the sign-in has finished, so this polls for them.
  await expect.poll(() => app.store.getState().account.customer?.firstName).toBe('Ira');
});

test('says that the address is taken, without trying the password on that account', async () => {
  const payload = form('casey.cardwell@quorvel.example');
  const onError = vi.fn();
  await dispatch(enrollUser({ payload, onError }));
  // One body means that only the sign-up was sent. Trying the password would have added a sign-in.
  expect(bodies).toHaveLength(1);
  const message = 'This login is already in use.';
  expect(onError).toHaveBeenCalledExactlyOnceWith(message, payload.email);
  expect(app.store.getState().registration.error?.messageFromData).toBe(message);
  expect(reported('analytics').at(-1)?.details).toEqual([
    'sign_up_error',
    expect.objectContaining({ error_message: message }),
  ]);
});

test.each([{ drop: 'answer' as const }, { empty: true }])(
  'reports success if the account was created, even with the response %j',
  async (trouble) => {
    sandbox().trouble({ path: '/v5/account/enroll', ...trouble });
    // The key, "drop" or "empty", becomes part of the email address, so each case signs up a
    // different customer.
    const payload = form(`${Object.keys(trouble)}@quorvel.example`);
    const onSuccess = vi.fn();
    await dispatch(enrollUser({ payload, onSuccess }));
    expect(onSuccess).toHaveBeenCalledOnce();
    await fetch(mailedLink());
    await signIn(payload.email);
  },
);

test('tries the password only once if the response saying that the address is taken is lost', async () => {
  const payload = form('casey.cardwell@quorvel.example');
  sandbox().trouble({ path: '/v5/account/enroll', drop: 'answer' });
  // In the first round the answer is lost, so the app looks for the account by signing in, which
  // fails. The second round gets a clear refusal and has nothing left to find out.
  for (const _ of ['lost', 'refused']) await dispatch(enrollUser({ payload }));
  // Two sign-ups and a sign-in.
  expect(bodies).toHaveLength(3);
});

test('finds the new account on the second attempt if the outcome of the first is unknown', async () => {
  const payload = form('twice@quorvel.example');
  const [onSuccess, onError] = [vi.fn(), vi.fn()];
  sandbox().trouble({ path: '/v5/account/enroll', drop: 'answer' });
  // The sign-in that would look for the account fails as well, so the app can't tell whether the
  // first attempt worked.
  sandbox().trouble({ path: '/v5/auth/login', status: 503, times: 4 });
  // Not awaited, because the test checks what the shopper sees while the outcome is still open.
  dispatch(enrollUser({ payload, onSuccess, onError }));
  await vi.waitFor(() => expect(selectToast(app.store.getState())).not.toBeNull());
  // An unknown outcome must not be reported as a failure, because the account may exist.
  expect(onError).not.toHaveBeenCalled();
  await dispatch(enrollUser({ payload, onSuccess, onError }));
  // The second attempt finds the account that the first one created, so it succeeds instead of
  // saying that the address is taken.
  expect(onSuccess).toHaveBeenCalledOnce();
  await fetch(mailedLink());
  await signIn(payload.email);
});

test('keeps another customer’s credentials for biometric sign-in', async () => {
  // A sign-up must leave this entry alone, or the other customer could no longer use it to sign
  // in.
  await Keychain.setItem(LocalStore.Credentials, 'of another customer');
  await dispatch(enrollUser({ payload: form('finger@quorvel.example') }));
  expect(await Keychain.getItem(LocalStore.Credentials)).toBe('of another customer');
});

// The request never arrives, the server fails, or a network answers with its own page. The last
// case has status 200, so the status alone doesn't prove a success.
test.each([
  { drop: 'request' as const },
  { status: 500 },
  { status: 200, body: '<!DOCTYPE html><title>Guest network</title>' },
])('reports a failure if the account wasn’t created, with the response %j', async (trouble) => {
  sandbox().trouble({ path: '/v5/account/enroll', ...trouble });
  const payload = form('nobody@quorvel.example');
  const [onSuccess, onError] = [vi.fn(), vi.fn()];
  await dispatch(enrollUser({ payload, onSuccess, onError }));
  const message = 'Sorry, something went wrong. Please try again later.';
  expect(onError).toHaveBeenCalledExactlyOnceWith(message, payload.email);
  expect(onSuccess).not.toHaveBeenCalled();
  // Without an account, no verification email may be requested either.
  expect(mailedLink()).toBe('');
});
