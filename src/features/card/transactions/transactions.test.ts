/*
 * Tests the transactions slice together with its request and its selectors, against a sandbox that
 * plays the bank. A test usually sets up a response, dispatches a load and then reads the store
 * through selectors, never the raw state. Many cases depend on the order in which requests start
 * and responses arrive, so the order of the awaits is part of the test.
 */
import { beforeEach, expect, test } from 'vitest';
import { dispatch } from '@/core/store/store';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { testStore } from '@/testing/store';
import { getCardAccountTransactions } from './operations';
import {
  selectLast10TransactionsByMonth,
  selectPendingTransactionsCount,
  selectSearchableTransactionsByMonth,
  selectSummaryTransactionIds,
  selectTransactionIds,
  selectTransactionsByDate,
} from './rows';
import {
  createSelectTransaction,
  selectHasNextPage,
  selectIsPendingTransactions,
} from './selectors';
import { bankTransactionsReducer } from './slice';

const sandbox = testSandbox();
let select: ReturnType<typeof testStore>['select'];

const CARD = 'card-3307';
const OTHER = 'card-8852';
const PATH = `/v5/quorvel-cards/${CARD}/transactions`;

beforeEach(async () => {
  // A new store for each test, so that lists and search dates don't carry over.
  ({ select } = testStore({ bankTransactions: bankTransactionsReducer }));
  await signIn(CUSTOMERS.cardHolder);
});

const load = (startDate?: string, cardId = CARD) =>
  dispatch(getCardAccountTransactions({ cardId, startDate }));
const ids = (cardId = CARD) => select((state) => selectTransactionIds(state, cardId));

/**
 * Ids may be numbers, as in a bank's response. The tests expect them as strings in the store.
 */
type Row = [id: string | number, day: string, text?: string, status?: string];

/** Makes the bank return these transactions. */
function answer(...rows: Row[]) {
  const transactions = rows.map(
    ([transactionId, day, transactionDescription, status = 'POSTED']) => ({
      transactionId,
      transactionSettledDate: day,
      transactionDescription,
      status,
    }),
  );
  // A null nextOffset marks the last page, so the slice takes the response as the complete list
  // and keeps no older ids.
  const body = { transactions, pagination: { nextOffset: null } };
  sandbox().trouble({ path: PATH, status: 200, body });
}

const shown = (searchQuery = '') =>
  select((state) =>
    selectSearchableTransactionsByMonth(state, { cardId: CARD, searchQuery }).map(
      ({ value }) => value,
    ),
  );

test('loads a card’s transactions page by page, without changing other cards', async () => {
  await load();
  expect(ids()).toHaveLength(1000);
  expect(select((state) => selectHasNextPage(state, CARD))).toBe(true);
  await load(undefined, OTHER);
  expect(select((state) => selectHasNextPage(state, CARD))).toBe(true);
  // The start date has to match the stored one, here '', or the slice ignores the page.
  await dispatch(getCardAccountTransactions({ cardId: CARD, offset: 1000, startDate: '' }));
  // Counting distinct ids shows that the second page added 1000 other transactions and didn't
  // repeat the first 1000.
  expect(new Set(ids()).size).toBe(2000);
  expect(select((state) => selectHasNextPage(state, CARD))).toBe(false);
  expect(ids(OTHER)?.every((id) => id.startsWith(OTHER))).toBe(true);
});

test('adds new transactions at the top', async () => {
  answer([1, '2024-06-02']);
  await load();
  answer([2, '2024-06-03'], [1, '2024-06-02']);
  await load();
  expect(ids()).toEqual(['2', '1']);
});

test('shows a fuel purchase once after the bank has settled it with a new id', async () => {
  answer([2, '2024-06-03', 'Groceries'], ['hold', '2024-06-02', 'Fuel', 'PENDING']);
  await load();
  // The second response is a complete list without 'hold', so that id leaves the list. Keeping it
  // would show the purchase twice, as 'hold' and as 'fuel'.
  answer(['fuel', '2024-06-03', 'Fuel'], [2, '2024-06-03', 'Groceries']);
  await load();
  expect(ids()).toEqual(['fuel', '2']);
});

test('ignores a response for an earlier date range', async () => {
  sandbox().trouble({ path: PATH, overtaken: true });
  const all = load();
  // Starts while the first load is still running. The slice stores the new date at once, which
  // makes the first response outdated whenever it comes.
  const since = load('2099-01-01');
  await since;
  expect(ids()).toEqual([]);
  await all;
  expect(ids()).toEqual([]);
  // The card is marked as pending only once for both loads. The current one removes the mark, and
  // the outdated one must not bring it back.
  expect(select((state) => selectIsPendingTransactions(state, CARD))).toBe(false);
});

test('ignores older transactions from before the latest ones were requested again', async () => {
  await load();
  sandbox().trouble({ path: PATH, late: 60_000 });
  const older = dispatch(getCardAccountTransactions({ cardId: CARD, offset: 1000, startDate: '' }));
  // This removes the list and changes the date. The next load changes the date back to '' but
  // fails, so there is still no list.
  await load('2099-01-01');
  sandbox().trouble({ path: PATH, status: 500 });
  await load();
  sandbox().clearTrouble();
  // The late page matches the current date '' again, so the date check lets it through. It is
  // dropped because it has an offset and there is no list to add it to.
  await older;
  expect(ids()).toBeUndefined();
});

test('doesn’t treat a failed request as an empty list', async () => {
  sandbox().trouble({ path: PATH, status: 500 });
  await load();
  // Undefined means never loaded, while [] would tell the shopper that there are no transactions.
  expect(ids()).toBeUndefined();
});

test('groups transactions by month, and sorts search results by date', async () => {
  answer(
    ['a', '2024-09-02', 'Fuel stop'],
    ['b', '2024-08-30', 'FUEL   12', 'pending'],
    ['c', '2024-09-20', 'Alder fuel'],
    ['d', '2023-09-20', 'Books'],
  );
  await load();
  // Without a search text the bank's order stays within a month: 'a' from the 2nd comes before 'c'
  // from the 20th. September 2023 gets its own heading, apart from September 2024.
  expect(shown()).toEqual(['searchLabel', 'September', 'a', 'c', 'August', 'b', 'September', 'd']);
  // A search ignores case and puts the newest first, so 'c' now precedes 'a'.
  expect(shown('fuel')).toEqual(['searchLabel', 'September', 'c', 'a', 'August', 'b']);
  expect(shown('nothing like it')).toEqual(['searchLabel']);
  expect(select((state) => selectPendingTransactionsCount(state, CARD))).toBe(1);
  // Unlike the search list, this one keeps the bank's order throughout and starts a heading at
  // each change of month, so 'c' gets a second "September" after August.
  expect(
    select((state) => selectLast10TransactionsByMonth(state, CARD)).map(({ value }) => value),
  ).toEqual(['searchLabel', 'September', 'a', 'August', 'b', 'September', 'c', 'September', 'd']);
  const b = select((state) =>
    createSelectTransaction()(state, { cardId: CARD, transactionId: 'b' }),
  );
  // The three spaces in 'FUEL   12' become one.
  expect(b).toMatchObject({ description: 'FUEL 12', date: 'August 30, 2024' });
});

// Each case has the bank's rows, the expected list and the expected summary ids. A heading carries
// the description of the first transaction below it, and a date that returns after another one
// gets a new heading. The summary takes the first three ids, so 'd' is left out.
test.each<[string, Row[], string[], string[]]>([
  ['no transactions', [], ['loading'], []],
  [
    'a date that occurs again later',
    [
      ['a', '2024-09-02', 'Fuel'],
      ['b', '2024-09-02', 'Books'],
      ['c', '2024-08-30', 'Shoes'],
      ['d', '2024-09-02', 'Tent'],
    ],
    [
      'searchLabel',
      'September 2: Fuel',
      'a: Fuel',
      'b: Books',
      'August 30: Shoes',
      'c: Shoes',
      'September 2: Tent',
      'd: Tent',
    ],
    ['a', 'b', 'c'],
  ],
])('selects the list by date and the summary: %s', async (_, transactions, rows, summary) => {
  answer(...transactions);
  await load();
  const byDate = select((state) => selectTransactionsByDate(state, CARD));
  // Joins value and description as "a: Fuel". Rows without a description, such as 'searchLabel',
  // keep just their value.
  expect(byDate.map((row) => [row.value, row.description].filter(Boolean).join(': '))).toEqual(
    rows,
  );
  expect(select((state) => selectSummaryTransactionIds(state, CARD))).toEqual(summary);
});
