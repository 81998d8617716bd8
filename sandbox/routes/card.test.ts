/*
 * Tests two rules of the card routes with real calls to a sandbox: how the start date filters
 * transactions, and when a bank account can be removed. Both use a session of the same card
 * holder, opened anew before each test. The second test also edits the bank's state directly to
 * set up its case.
 */
import { beforeEach, expect, test } from 'vitest';
import { dateOf } from '@/features/card/transactions/transaction';
import { testSandbox } from '@/testing/sandbox';
import { accounts } from '../accounts';
import { bank } from '../bank/bank';
import { call } from '../http/call';
import { openSession, type Session } from '../http/sessions';

const sandbox = testSandbox();
const CUSTOMER = 'casey.cardwell';
let session: Session;

beforeEach(() => {
  const { world } = sandbox();
  const customerKey = accounts(world).get(CUSTOMER)?.customerKey ?? '';
  session = openSession(world, { userType: 'Customer', customerId: CUSTOMER, customerKey });
});

test('a search by date finds all transactions that the app shows for that day', async () => {
  const datesSince = async (startDate: string) => {
    const path = `quorvel-cards/card-3307/transactions?startDate=${startDate}`;
    const { transactions } = await (await call(sandbox(), path, { session })).json();
    return transactions.map(dateOf);
  };
  // The start date lies before all transactions, so this is the full list to compare with.
  const all = await datesSince('2000-01-01');
  const day = all[40];
  // The list runs from new to old, so the search must return its beginning, up to the last
  // transaction of the chosen day. This fails if the filter and the app place a transaction on
  // different days.
  expect(await datesSince(day)).toEqual(all.slice(0, all.lastIndexOf(day) + 1));
});

test('a bank account can’t be removed while a payment from it is scheduled', async () => {
  const [holder] = bank(sandbox().world);
  const [card] = holder?.cards ?? [];
  const id = 'fa-2';
  holder?.fundingAccounts.push({
    fundingAccountIdentifier: id,
    accountDescription: 'Bank account ••1234',
    depositType: 'CHECKING',
  });
  const remove = async () =>
    (await call(sandbox(), `quorvel-cards/funding-accounts/${id}`, { method: 'DELETE', session }))
      .status;
  const payment = { amount: 35, effectiveDate: '2027-03-05', fundingAccountIdentifier: id };
  // The payment is set directly, which bypasses the route's checks of date and amount. Only the
  // link to the bank account matters here.
  Object.assign(card ?? {}, { payment });
  expect(await remove()).toBe(409);
  Object.assign(card ?? {}, { payment: undefined });
  expect(await remove()).toBe(204);
});
