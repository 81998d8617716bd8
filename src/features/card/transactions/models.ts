/*
 * Describes a page of transactions as the bank sends it, and decides from its pagination whether
 * another page follows.
 */
import { list, nested, nullable, number, type RecordOf, record } from '@/core/records/record';

export const CardAccountTransactionsItemModel = record({
  transactionId: '',
  /** In dollars, always positive. `creditOrDebit` has the direction. */
  amount: nullable(number),
  creditOrDebit: 'DEBIT',
  transactionDescription: '',
  transactionInitiatedDate: '',
  /** Empty until the transaction is settled. */
  transactionSettledDate: '',
  status: 'PENDING',
});
export type CardAccountTransactionsItemModel = RecordOf<typeof CardAccountTransactionsItemModel>;

export const CardAccountTransactionsPaginationModel = record({
  limit: 0,
  offset: 0,
  nextOffset: nullable(number),
  totalRecords: 0,
});
export type CardAccountTransactionsPaginationModel = RecordOf<
  typeof CardAccountTransactionsPaginationModel
>;

/**
 * The next offset must also lie beyond the current one, so a response that points to itself can't
 * cause endless loading. Offset 0 with `nextOffset` 1000 has a next page; offset 1000 with
 * `nextOffset` 1000 or null has none.
 */
export const hasNextPage = ({
  nextOffset,
  offset,
}: CardAccountTransactionsPaginationModel): boolean => nextOffset !== null && nextOffset > offset;

export const CardAccountTransactionsModel = record({
  pagination: nested(CardAccountTransactionsPaginationModel),
  transactions: list(CardAccountTransactionsItemModel),
});
export type CardAccountTransactionsModel = RecordOf<typeof CardAccountTransactionsModel>;
