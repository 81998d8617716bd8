import { AS_SENT, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { CardAccountTransactionsModel } from './models';

const PAGE_SIZE = 1000;

export interface TransactionsPage {
  cardId: string;
  /** The index of the first transaction. Defaults to the first page. */
  offset?: number;
  /** Only return transactions since this date, as "YYYY-MM-DD". Empty for all. */
  startDate?: string;
}

export const CardTransactionsApi = {
  getCardAccountTransactions: ({ cardId, offset, startDate }: TransactionsPage) =>
    modelOf(
      mobileApi.get(API_PATHS.cardAccountTransactions(cardId), {
        limit: PAGE_SIZE,
        offset,
        startDate: startDate || undefined,
      }),
      CardAccountTransactionsModel,
      AS_SENT,
    ),
};
