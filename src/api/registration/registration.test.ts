import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { selectIsCustomer } from '@/api/auth/selectors';
import { httpClient } from '@/api/http/client';
import { dispatch } from '@/core/store/store';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { testStore } from '@/testing/store';
import { PASSWORD } from '../../../sandbox/accounts';
import { enrollUser } from './operations';

const sandbox = testSandbox();
const bodies: unknown[] = [];
httpClient.interceptors.request.use((config) => {
  bodies.push(config.data);
  return config;
});

let app: ReturnType<typeof testStore>;
beforeEach(async () => {
  app = testStore({ stores: () => ({ selectedStoreId: '101' }) });
  globalThis.__reports = [];
  await authenticateUser();
  bodies.length = 0;
});

const reported = (service: string) =>
  (globalThis.__reports ?? []).filter((report) => report.service === service);

const mailedLink = () =>
  /https?:[^"]+verify[^"]+/.exec(JSON.stringify(reported('marketing')))?.[0] ?? '';

const form = (email: string) => ({
  firstName: 'Ira',
  lastName: 'Inlet',
  email,
  password: PASSWORD,
  optin: true,
});

test('who signs up follows the mailed link, and can then sign in', async () => {
  const payload = form('ira.inlet@quorvel.example');
  const onSuccess = vi.fn();
  await dispatch(enrollUser({ payload: { ...payload, city: '', birthMonth: '07' }, onSuccess }));
  expect(onSuccess).toHaveBeenCalledOnce();
  const { optin: addToEmailList, ...details } = payload;
  expect(bodies).toEqual([{ ...details, addToEmailList, birthdayMonth: 7 }]);
  expect(app.store.getState().toasts.toasts[0]?.message).toContain('verification email');
  expect(app.store.getState().account.showVerificationMessage).toBe(true);

  await expect(signIn(payload.email)).rejects.toMatchObject({ status: 403 });
  await fetch(mailedLink());
  await signIn(payload.email);
  expect(app.select(selectIsCustomer)).toBe(true);
  await expect.poll(() => app.store.getState().account.customer?.firstName).toBe('Ira');
});

test('who has an account already is told so', async () => {
  const payload = form('casey.cardwell@quorvel.example');
  const onError = vi.fn();
  await dispatch(enrollUser({ payload, onError }));
  const message = 'This login is already in use.';
  expect(onError).toHaveBeenCalledExactlyOnceWith(message, payload.email);
  expect(app.store.getState().registration.error?.messageFromData).toBe(message);
  expect(reported('analytics').at(-1)?.details).toEqual([
    'sign_up_error',
    expect.objectContaining({ error_message: message }),
  ]);
});

test.each([{ drop: 'answer' as const }, { empty: true }])(
  'an account that was made reads as made, though it was answered with %j',
  async (trouble) => {
    sandbox().trouble({ path: '/v5/account/enroll', ...trouble });
    const payload = form(`${Object.keys(trouble)}@quorvel.example`);
    const onSuccess = vi.fn();
    await dispatch(enrollUser({ payload, onSuccess }));
    expect(onSuccess).toHaveBeenCalledOnce();
    await fetch(mailedLink());
    await signIn(payload.email);
  },
);

test.each([
  { drop: 'request' as const },
  { status: 500 },
  { status: 200, body: '<!DOCTYPE html><title>Guest network</title>' },
])('an account that was not made reads as failed when answered with %j', async (trouble) => {
  sandbox().trouble({ path: '/v5/account/enroll', ...trouble });
  const payload = form('nobody@quorvel.example');
  const [onSuccess, onError] = [vi.fn(), vi.fn()];
  await dispatch(enrollUser({ payload, onSuccess, onError }));
  const message = 'Sorry, something went wrong. Please try again later.';
  expect(onError).toHaveBeenCalledExactlyOnceWith(message, payload.email);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(mailedLink()).toBe('');
});
