/*
 * Reads the transactions slice for one card at a time: single transactions as display text,
 * loading marks, the search date and the paging state. Cards without an entry are normal here, so
 * the selectors turn a missing value into null, '' or false.
 */
import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import {
  selectIsPendingCardAccount,
  selectIsPendingCardAccountDetails,
} from '../accounts/selectors';
import { selectCardAccountRewardsIsPending } from '../rewards/selectors';
import { hasNextPage } from './models';
import { summaryOf } from './transaction';

export interface TransactionKey {
  cardId: string;
  /** Undefined for a placeholder. */
  transactionId?: string;
}

/** Each row needs its own selector, so that its result stays memoized. */
export const createSelectTransaction = () =>
  createSelector(
    ({ bankTransactions }: RootState, { cardId, transactionId }: TransactionKey) =>
      own(own(bankTransactions.transactionEntities, cardId), transactionId),
    (transaction) => (transaction ? summaryOf(transaction) : null),
  );

/**
 * One shared instance for showing a single transaction. Lists should create their own with the
 * factory above.
 */
export const selectTransactionDetails = createSelectTransaction();

/**
 * Covers the first page only. Further pages have their own mark below, so loading older
 * transactions doesn't count as loading the list.
 */
export const selectIsPendingTransactions = ({ bankTransactions }: RootState, cardId: string) =>
  bankTransactions.transactionsIsPending.includes(cardId);
export const selectIsPaginatingTransactions = ({ bankTransactions }: RootState, cardId: string) =>
  bankTransactions.transactionsIsPaginating.includes(cardId);

/** Whether any data for a card's summary is still loading. */
export const selectIsPendingSummary = (state: RootState, cardId: string): boolean =>
  !cardId ||
  selectIsPendingCardAccount(state) ||
  selectIsPendingTransactions(state, cardId) ||
  selectCardAccountRewardsIsPending(state, cardId) ||
  selectIsPendingCardAccountDetails(state, cardId);

/**
 * The fallback '' equals what the slice stores for a request without a start date, so both mean
 * "no filter".
 */
export const selectTransactionSearchDate = ({ bankTransactions }: RootState, cardId: string) =>
  own(bankTransactions.transactionSearchDate, cardId) ?? '';
export const selectPaginationDetails = ({ bankTransactions }: RootState, cardId: string) =>
  own(bankTransactions.pagination, cardId) ?? null;
export function selectHasNextPage(state: RootState, cardId: string): boolean {
  // Is null until a page has loaded, and again after a change of date range. There is then no next
  // page to ask for.
  const lastPage = selectPaginationDetails(state, cardId);
  return lastPage !== null && hasNextPage(lastPage);
}
