import { operation } from '@/core/store/operation';
import { CardTransactionsApi, type TransactionsPage } from './api';

/** Loads a page of transactions. The first page starts a new list. */
export const getCardAccountTransactions = operation(
  'getCardAccountTransactions',
  (page: TransactionsPage) => CardTransactionsApi.getCardAccountTransactions(page),
  { resource: ({ cardId }) => `cardTransactions ${cardId}` },
);
