import { beforeEach, expect, test } from 'vitest';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { bank } from '../../../../sandbox/bank/bank';
import type { BankAccountForm } from '../api';
import { deleteFundingAccount, getFundingAccounts, saveFundingAccount } from '../operations';
import { selectFundingAccounts, selectSaveFundingAccountError } from '../selectors';

shortenWaits();
const sandbox = testSandbox();
const PATH = '/v5/quorvel-cards/funding-accounts';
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
const save = (form = FORM) => dispatch(saveFundingAccount({ payload: form })).unwrap();

beforeEach(async () => {
  const holder = bank(sandbox().world)[0];
  if (holder) holder.fundingAccounts = holder.fundingAccounts.slice(0, 1);
  app = testApp();
  await signIn();
  await app.rest();
});

test('finds a bank account at the bank when the response is lost', async () => {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'answer' });
  await save();
  expect(atBank()).toEqual(['6630', '4417']);
});

/**
 * The bank saves the account, but the app can't find out, because only the first request for the
 * list succeeds.
 */
async function saveWithoutAnswer(form = FORM) {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'answer' });
  sandbox().trouble({ path: PATH, method: 'GET', delay: 1 });
  sandbox().trouble({ path: PATH, method: 'GET', status: 500, times: 4 });
  await expect(save(form)).rejects.toBeDefined();
  expect(selectSaveFundingAccountError(app.store.getState())).toContain('could not confirm');
  await app.rest();
}

test('looks for the account before it sends it again if the first result was unknown', async () => {
  await saveWithoutAnswer();
  await save();
  expect(atBank()).toEqual(['6630', '4417']);
});

test('finds each of two accounts without a response, even after a third was saved', async () => {
  const second = { ...FORM, accountNumber: '98765000' };
  await saveWithoutAnswer();
  await saveWithoutAnswer(second);
  await save({ ...FORM, accountNumber: '55558888' });
  await save();
  await save(second);
  expect(atBank()).toEqual(['6630', '4417', '5000', '8888']);
});

test('sends an account again that didn’t reach the bank, and another one at once', async () => {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'request' });
  await expect(save()).rejects.toBeDefined();
  await save({ ...FORM, accountNumber: '98765000' });
  expect(atBank()).toEqual(['6630', '5000']);
  await save();
  expect(atBank()).toEqual(['6630', '5000', '4417']);
});

test('removes a deleted account from the list even if reloading fails', async () => {
  await dispatch(getFundingAccounts());
  expect(selectFundingAccounts(app.store.getState())).toHaveLength(1);
  sandbox().trouble({ path: PATH, method: 'GET', status: 500, times: 9 });
  await dispatch(deleteFundingAccount({ payload: 'fa-1' })).unwrap();
  expect(selectFundingAccounts(app.store.getState())).toEqual([]);
});
