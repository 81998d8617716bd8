import { formatOnPhone } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import type { CardAccountTransactionsItemModel } from './models';

/** The date when the transaction was settled or, before that, when it was made. */
export const dateOf = ({
  transactionInitiatedDate,
  transactionSettledDate,
}: CardAccountTransactionsItemModel): string => transactionSettledDate || transactionInitiatedDate;

export const isPending = ({ status }: { status: string }): boolean =>
  status.toUpperCase() === 'PENDING';

/** A transaction as text. Some banks pad their descriptions with spaces. */
export const summaryOf = (transaction: CardAccountTransactionsItemModel) => ({
  amount: FormatUtility.toCurrency(transaction.amount),
  date: formatOnPhone(dateOf(transaction), 'MMMM DD, YYYY'),
  description: transaction.transactionDescription.replace(/\s{2,}/g, ' '),
  status: transaction.status,
  creditOrDebit: transaction.creditOrDebit,
});
export type TransactionSummary = ReturnType<typeof summaryOf>;
