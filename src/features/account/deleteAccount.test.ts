import { beforeEach, expect, test, vi } from 'vitest';
import { selectAccountInfo } from '@/api/account/selectors';
import { AuthService } from '@/api/session/AuthService';
import { dispatch } from '@/core/store/store';
import { selectToast } from '@/core/toasts/slice';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { testStore } from '@/testing/store';
import { accounts } from '../../../sandbox/accounts';
import { deleteAccount } from './deleteAccount';

shortenWaits();
const sandbox = testSandbox();
let app: ReturnType<typeof testStore>;

beforeEach(async () => {
  app = testStore({ stores: () => ({ selectedStoreId: '' }) });
  await AuthService.deleteAuth();
});

async function beSignedIn(email: string) {
  await signIn(email);
  await vi.waitFor(() => expect(app.select(selectAccountInfo)).toBeTruthy());
}

/** Whether the app says that the account is gone. */
async function isSaidToBeGone(): Promise<boolean> {
  const onSuccess = vi.fn();
  await dispatch(deleteAccount({ onSuccess }));
  return onSuccess.mock.calls.length === 1;
}

const DELETION = '/v5/account/delete-account';

test('an account whose card cannot be released is kept', async () => {
  await beSignedIn(CUSTOMERS.cardHolder);
  sandbox().trouble({ path: '/v5/quorvel-cards/customer/unlink', status: 500 });
  expect(await isSaidToBeGone()).toBe(false);
  expect(app.store.getState().toasts.toasts).toHaveLength(1);
  expect(JSON.stringify(globalThis.__reports)).toContain('"type":"unlink"');
  await signIn(CUSTOMERS.cardHolder);
});

test('an account is said to be gone once it is', async () => {
  await beSignedIn(CUSTOMERS.cardHolder);
  sandbox().trouble({ path: DELETION, drop: 'request' });
  expect(await isSaidToBeGone()).toBe(false);
  sandbox().trouble({ path: DELETION, drop: 'answer' });
  expect(await isSaidToBeGone()).toBe(true);
  await expect(signIn(CUSTOMERS.cardHolder)).rejects.toMatchObject({ status: 401 });
});

test.each([
  ['breaks down', CUSTOMERS.new, 503, 4],
  ['has too much to do', CUSTOMERS.employee, 429, 1],
])(
  'who can’t be told whether the account is gone, as the server %s, can ask again',
  async (_, email, status, times) => {
    await beSignedIn(email);
    sandbox().trouble({ path: DELETION, drop: 'answer' });
    sandbox().trouble({ path: '/v5/account', status, times });
    expect(await isSaidToBeGone()).toBe(false);
    expect(app.select(selectToast)?.message).toContain('can’t tell');
    expect(await isSaidToBeGone()).toBe(true);
  },
);

test('a deletion that is answered after the customer has left signs nobody out', async () => {
  await beSignedIn('flynn.fuller@quorvel.example');
  sandbox().trouble({ path: DELETION, overtaken: true });
  const deletion = isSaidToBeGone();
  await vi.waitFor(() => expect(accounts(sandbox().world).has('flynn.fuller')).toBe(false));
  await AuthService.deleteAuth();
  sandbox().clearTrouble();
  expect(await deletion).toBe(false);
});
