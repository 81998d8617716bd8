import { operation } from '@/core/store/operation';
import { CardTransactionsApi, type TransactionsPage } from './api';

/** Reads one page of what was bought with a card. The first page begins the list anew. */
export const getCardAccountTransactions = operation(
  'getCardAccountTransactions',
  (page: TransactionsPage) => CardTransactionsApi.getCardAccountTransactions(page),
  { place: ({ cardId }) => `cardTransactions ${cardId}` },
);
