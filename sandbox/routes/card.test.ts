import { beforeEach, expect, test } from 'vitest';
import { dateOf } from '@/features/card/transactions/transaction';
import { testSandbox } from '@/testing/sandbox';
import { accounts } from '../accounts';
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
  const all = await datesSince('2000-01-01');
  const day = all[40];
  expect(await datesSince(day)).toEqual(all.slice(0, all.lastIndexOf(day) + 1));
});
