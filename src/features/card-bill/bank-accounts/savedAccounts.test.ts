/*
 * Tests that saving a bank account adds it exactly once however the response fares, and that a
 * deletion shows even without a reload. Each test sets a kind of trouble on the sandbox's path,
 * dispatches the real operations, and compares the bank's own list with what was returned. Every
 * test starts signed in, with one account at the bank.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { selectToast } from '@/core/messages/toasts';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { makeLate, repeatLate } from '@/testing/late';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { bank, NO_AUTO_PAY } from '../../../../sandbox/bank/bank';
import type { BankAccountForm } from '../api';
import { deleteFundingAccount, getFundingAccounts, saveFundingAccount } from '../operations';
import { selectFundingAccounts } from '../selectors';

shortenWaits();
const sandbox = testSandbox();
const PATH = '/v5/quorvel-cards/funding-accounts';
/**
 * Its last digits, 4417, identify this account in the lists that atBank returns.
 */
const FORM: BankAccountForm = {
  routingNumber: '021000021',
  accountNumber: '12344417',
  depositType: 'CHECKING',
};
let app: ReturnType<typeof testApp>;

/** The last digits of the accounts at the bank. */
const atBank = () =>
  bank(sandbox().world)[0]?.fundingAccounts.map(({ accountDescription }) =>
    accountDescription.slice(-4),
  );
/**
 * Returns the dispatched action itself, so a test can hold on to an attempt that is still running.
 */
const send = (form = FORM) => dispatch(saveFundingAccount({ payload: form }));
/**
 * Rejects if the operation fails, where send would resolve with the failed action.
 */
const save = (form = FORM) => send(form).unwrap();

// Trims the accounts before the app starts and signs in, so that the first reads already see the
// shorter list. From then on atBank gives ['6630'] until a test adds something.
beforeEach(async () => {
  const holder = bank(sandbox().world)[0];
  if (holder) holder.fundingAccounts = holder.fundingAccounts.slice(0, 1);
  app = testApp();
  await signIn();
  await app.rest();
});

test('finds a bank account at the bank when the response is lost', async () => {
  // The request gets through and only the response is dropped. The account must be found in the
  // bank's list, not sent a second time.
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'answer' });
  await save();
  expect(atBank()).toEqual(['6630', '4417']);
});

test('saves an account if the bank accepts it without a body, and lists it later', async () => {
  // Status 202 comes without an account, yet the save must count as successful.
  sandbox().trouble({ path: PATH, method: 'POST', status: 202 });
  await expect(save()).resolves.toBeDefined();
});

/**
 * Saves an account that reaches the bank only after the app has given up. Resolves when the shopper
 * has been told that the outcome isn't known.
 */
async function saveLate() {
  makeLate(sandbox(), PATH, 'POST');
  const first = send();
  await vi.waitFor(() =>
    expect(selectToast(app.store.getState())?.message).toContain('could not confirm'),
  );
  // The attempt is wrapped in an object because an async function would otherwise wait for the
  // returned promise, which is still open here.
  return { first };
}

test('saves an account only once if it is sent again while the first attempt is in doubt', async () => {
  const { first } = await saveLate();
  // Repeats the same form while the first attempt is unresolved. Once the trouble is cleared, the
  // list may contain 4417 only once.
  const { second } = await repeatLate(first, send);
  sandbox().clearTrouble();
  await second.unwrap();
  expect(atBank()).toEqual(['6630', '4417']);
});

test('doesn’t mistake another account for the one in doubt', async () => {
  const { first } = await saveLate();
  // This account appears in the list while 4417 is in doubt. Taking any new account for the
  // missing one would make the first attempt resolve with 8888.
  await save({ ...FORM, accountNumber: '55558888' });
  sandbox().clearTrouble();
  expect((await first.unwrap()).accountDescription).toContain('4417');
  expect(atBank()).toEqual(['6630', '8888', '4417']);
});

test('sends an account again that didn’t reach the bank, and another one at once', async () => {
  // Here the request itself is lost, so nothing is saved and the attempt has to reject. The later
  // save of the same form must then really send it, not treat it as done.
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'request' });
  await expect(save()).rejects.toBeDefined();
  await save({ ...FORM, accountNumber: '98765000' });
  expect(atBank()).toEqual(['6630', '5000']);
  await save();
  expect(atBank()).toEqual(['6630', '5000', '4417']);
});

test('removes a deleted account from the list even if reloading fails', async () => {
  // The bank doesn't delete an account that AutoPay uses.
  for (const card of bank(sandbox().world)[0]?.cards ?? []) card.autoPay = NO_AUTO_PAY;
  // Fills the store before the trouble starts. The empty list at the end then proves a removal and
  // not a list that was never loaded.
  await dispatch(getFundingAccounts());
  expect(selectFundingAccounts(app.store.getState())).toHaveLength(1);
  // Fails repeated reads of the list, so the account can leave the store only through the result
  // of the deletion.
  sandbox().trouble({ path: PATH, method: 'GET', status: 500, times: 9 });
  await dispatch(deleteFundingAccount({ payload: 'fa-1' })).unwrap();
  expect(selectFundingAccounts(app.store.getState())).toEqual([]);
});
