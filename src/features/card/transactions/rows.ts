import { createSelector } from '@reduxjs/toolkit';
import Fuse from 'fuse.js';
import { formatOnPhone } from '@/core/dates/format';
import { months } from '@/core/dates/names';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { CardAccountTransactionsItemModel } from './models';
import { dateOf, isPending } from './transaction';

/** A row in a list of transactions. The first row is the title. */
export interface TransactionListRow {
  type: 'searchLabel' | 'loading' | 'date' | 'transaction';
  /** The text of a heading, or the id of a transaction. */
  value: string;
  /**
   * The description of the transaction, or of the first one below a heading. Only set by
   * `selectTransactionsByDate`.
   */
  description?: string;
}

interface Dated {
  transaction: CardAccountTransactionsItemModel;
  /** As "YYYY-MM-DD". */
  day: string;
}

const TITLE: TransactionListRow = { type: 'searchLabel', value: 'searchLabel' };
/** The only row of an empty list. */
const NOTHING: TransactionListRow = { type: 'loading', value: 'loading' };

const NEWEST = 10;

export const selectTransactionIds = ({ bankTransactions }: RootState, cardId: string) =>
  own(bankTransactions.transactionIds, cardId);

const BARE_DAY = /^\d{4}-\d\d-\d\d$/;

/**
 * Most dates already have the right format. Formatting would be slow, because there are thousands.
 */
function dayTextOf(transaction: CardAccountTransactionsItemModel): string {
  const date = dateOf(transaction);
  return BARE_DAY.test(date) ? date : formatOnPhone(date, 'YYYY-MM-DD');
}

/**
 * The transactions with their dates, in the bank's order. Memoized, because there may be thousands.
 */
const selectDated = createSelector(
  selectTransactionIds,
  ({ bankTransactions }: RootState, cardId: string) =>
    own(bankTransactions.transactionEntities, cardId),
  (ids = [], entities) =>
    ids.flatMap((id): Dated[] => {
      const transaction = own(entities, id);
      if (!transaction) return [];
      return [{ transaction, day: dayTextOf(transaction) }];
    }),
);

const monthOf = ({ day }: Dated) => day.slice(0, 7);
const monthName = (day: string) => months[Number(day.slice(5, 7)) - 1] ?? '';

/** Adds a heading before each transaction whose month differs from the previous one. */
function withHeadings(dated: Dated[]): TransactionListRow[] {
  let last: string | undefined;
  return dated.flatMap((one) => {
    const row: TransactionListRow = { type: 'transaction', value: one.transaction.transactionId };
    const month = monthOf(one);
    if (month === last) return [row];
    last = month;
    return [{ type: 'date', value: monthName(one.day) }, row];
  });
}

export const selectLast10TransactionsByMonth = createSelector(selectDated, (dated) =>
  dated.length > 0 ? [TITLE, ...withHeadings(dated.slice(0, NEWEST))] : [TITLE, NOTHING],
);

export const selectPendingTransactionsByMonth = createSelector(selectDated, (dated) =>
  dated.length > 0
    ? [TITLE, ...withHeadings(dated.filter(({ transaction }) => isPending(transaction)))]
    : [NOTHING],
);
export const selectPendingTransactionsCount = (state: RootState, cardId: string): number =>
  selectPendingTransactionsByMonth(state, cardId).filter(({ type }) => type === 'transaction')
    .length;

/** Adds a heading before each transaction whose day differs from the previous one. */
export const selectTransactionsByDate = createSelector(
  selectDated,
  (dated): TransactionListRow[] => {
    if (dated.length === 0) return [NOTHING];
    const headings = dated.map(({ day }) => formatOnPhone(day, 'MMMM D'));
    const rows = dated.flatMap(({ transaction }, at): TransactionListRow[] => {
      const { transactionId, transactionDescription: description } = transaction;
      const row: TransactionListRow = { type: 'transaction', value: transactionId, description };
      const [heading = '', last = ''] = [headings[at], headings[at - 1]];
      return heading === last ? [row] : [{ type: 'date', value: heading, description }, row];
    });
    return [TITLE, ...rows];
  },
);

const SUMMARY = 3;
export const selectSummaryTransactionIds = createSelector(selectTransactionIds, (ids = []) =>
  ids.slice(0, SUMMARY),
);

// The search
/** Groups all transactions of a month, even if they are apart in the bank's order. */
const selectByMonth = createSelector(selectDated, (dated) => {
  const inOrder = [...new Set(dated.map(monthOf))];
  const placeOf = (one: Dated) => inOrder.indexOf(monthOf(one));
  return withHeadings([...dated].sort((first, second) => placeOf(first) - placeOf(second)));
});

const selectIndex = createSelector(
  selectDated,
  (dated) =>
    new Fuse(dated, {
      keys: ['transaction.transactionDescription'],
      ignoreLocation: true,
      threshold: 0.3,
    }),
);

/** Sorted by date, newest first, and then by relevance. */
const foundIn = (index: Fuse<Dated>, query: string) =>
  index
    .search(query)
    .map(({ item }) => item)
    .sort((first, second) => second.day.localeCompare(first.day));

interface TransactionSearch {
  cardId: string;
  searchQuery: string;
}

export const selectSearchableTransactionsByMonth = createSelector(
  (state: RootState, { cardId }: TransactionSearch) => selectByMonth(state, cardId),
  (state: RootState, { cardId, searchQuery }: TransactionSearch) =>
    searchQuery ? selectIndex(state, cardId) : undefined,
  (_: RootState, { searchQuery }: TransactionSearch) => searchQuery,
  (all, index, query) => {
    if (all.length === 0) return [TITLE, NOTHING];
    return [TITLE, ...(index ? withHeadings(foundIn(index, query)) : all)];
  },
);
