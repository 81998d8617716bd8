import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { accounts } from '../../../sandbox/accounts';
import { bank } from '../../../sandbox/bank/bank';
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

/** Casey begins with a linked card and digital rewards. */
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

/** Whether the app says that the account is gone. */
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
  // The bank sends the rewards by mail by now.
  expect(app.store.getState().account.customer).toMatchObject({
    hasLinkedAccount: true,
    eGiftCardRewardsEnabled: false,
  });
});

test('keeps the account and the card when the bank won’t send the rewards by mail', async () => {
  await beSignedIn();
  const body = { status: 'FAILURE', reasonDescription: 'No postal address.' };
  sandbox().trouble({ path: BY_MAIL, status: 200, body });
  expect(await isSaidToBeGone()).toBe(false);
  expect(messages()).toEqual([expect.stringContaining('No postal address.')]);
  expect(isLinkedAtBank()).toBe(true);
  expect(accounts(sandbox().world).has(CASEY)).toBe(true);
});

test('tells that the card is unlinked when the account can’t be deleted', async () => {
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

test('says that the account is gone only when it is', async () => {
  await beSignedIn();
  sandbox().trouble({ path: DELETION, drop: 'request' });
  expect(await isSaidToBeGone()).toBe(false);
  sandbox().trouble({ path: DELETION, drop: 'answer' });
  expect(await isSaidToBeGone()).toBe(true);
  await expect(signIn()).rejects.toMatchObject({ status: 401 });
});

test.each([
  ['breaks down', CUSTOMERS.new, 503, 4],
  ['has too much to do', CUSTOMERS.employee, 429, 1],
])(
  'lets the shopper try again when the server %s and can’t tell whether the account is gone',
  async (_, email, status, times) => {
    await beSignedIn(email);
    sandbox().trouble({ path: DELETION, drop: 'answer' });
    sandbox().trouble({ path: '/v5/account', status, times });
    expect(await isSaidToBeGone()).toBe(false);
    expect(messages().at(-1)).toContain('can’t tell');
    expect(await isSaidToBeGone()).toBe(true);
  },
);

test('signs nobody out when the answer comes after the customer has left', async () => {
  await beSignedIn('flynn.fuller@quorvel.example');
  sandbox().trouble({ path: DELETION, overtaken: true });
  const deletion = isSaidToBeGone();
  await vi.waitFor(() => expect(accounts(sandbox().world).has('flynn.fuller')).toBe(false));
  await AuthService.deleteAuth();
  sandbox().clearTrouble();
  expect(await deletion).toBe(false);
});
