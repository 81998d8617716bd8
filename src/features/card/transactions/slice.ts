import { createSlice, type Draft } from '@reduxjs/toolkit';
import { ArrayUtility, entriesAfter } from '@/core/records/arrays';
import { own } from '@/core/records/own';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { TransactionsPage } from './api';
import {
  type CardAccountTransactionsItemModel,
  type CardAccountTransactionsPaginationModel,
  hasNextPage,
} from './models';
import { getCardAccountTransactions } from './operations';

/** All data is stored by card id. Cards that were never loaded have no entry. */
interface BankTransactionsState {
  /** By transaction id. */
  transactionEntities: Record<string, Record<string, CardAccountTransactionsItemModel>>;
  /** In the bank's order. */
  transactionIds: Record<string, string[]>;
  /** From the last page that was loaded. */
  pagination: Record<string, CardAccountTransactionsPaginationModel>;
  /** The start date of the shopper's search, as "YYYY-MM-DD". */
  transactionSearchDate: Record<string, string>;
  /** The ids of cards whose first page is loading. */
  transactionsIsPending: string[];
  /** The ids of cards for which a further page is loading. */
  transactionsIsPaginating: string[];
}

const initialState: BankTransactionsState = {
  transactionEntities: {},
  transactionIds: {},
  pagination: {},
  transactionSearchDate: {},
  transactionsIsPending: [],
  transactionsIsPaginating: [],
};

declare module '@/core/store/state' {
  interface RootState {
    bankTransactions: BankTransactionsState;
  }
}

type State = Draft<BankTransactionsState>;

const isCurrentSearch = (state: State, { cardId, startDate = '' }: TransactionsPage) =>
  (own(state.transactionSearchDate, cardId) ?? '') === startDate;

/**
 * Removes the stored transactions and ignores pending pages, because they belong to another date
 * range.
 */
function resetTransactions(state: State, { cardId, startDate = '' }: TransactionsPage) {
  delete state.transactionEntities[cardId];
  delete state.transactionIds[cardId];
  delete state.pagination[cardId];
  state.transactionsIsPaginating = ArrayUtility.removeElement(
    cardId,
    state.transactionsIsPaginating,
  );
  state.transactionSearchDate[cardId] = startDate;
}

const slice = createSlice({
  name: 'bankTransactions',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, { userState: () => initialState });
    on(getCardAccountTransactions)
      .pending((state, page) => {
        const { cardId, offset } = page;
        if (!offset && !isCurrentSearch(state, page)) resetTransactions(state, page);
        const running = offset ? state.transactionsIsPaginating : state.transactionsIsPending;
        if (!running.includes(cardId)) running.push(cardId);
      })
      .fulfilled((state, { transactions, pagination }, page) => {
        if (!isCurrentSearch(state, page)) return;
        const { cardId, offset } = page;
        const held = own(state.transactionEntities, cardId);
        // A further page may arrive after its list was removed, and before there is a new one.
        if (offset && !held) return;
        const heldIds = own(state.transactionIds, cardId) ?? [];
        const came = transactions.map((one) => [one.transactionId, one] as const);
        const ids = came.map(([transactionId]) => transactionId);
        const older = !offset && hasNextPage(pagination) ? entriesAfter(ids, heldIds) : [];
        state.transactionEntities[cardId] = Object.assign(held ?? {}, Object.fromEntries(came));
        state.transactionIds[cardId] = [...new Set([...(offset ? heldIds : []), ...ids, ...older])];
        if (older.length === 0) state.pagination[cardId] = pagination;
      })
      .settled((state, page) => {
        if (!isCurrentSearch(state, page)) return;
        const { cardId, offset } = page;
        const mark = offset ? 'transactionsIsPaginating' : 'transactionsIsPending';
        state[mark] = ArrayUtility.removeElement(cardId, state[mark]);
      });
  }),
});

export const bankTransactionsReducer = slice.reducer;
