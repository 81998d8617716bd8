import { operation } from '@/core/store/operation';
import { CardTransactionsApi, type TransactionsPage } from './api';

/**
 * Loads a page of transactions. The first page starts a new list. It is a resource of its own, so that
 * a failed page of older transactions doesn't count as a failure of the list.
 */
export const getCardAccountTransactions = operation(
  'getCardAccountTransactions',
  (page: TransactionsPage) => CardTransactionsApi.getCardAccountTransactions(page),
  {
    resource: ({ cardId, offset }) => `${offset ? 'older' : 'latest'} transactions of ${cardId}`,
  },
);
