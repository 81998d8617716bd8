import { formatOnPhone } from '@/core/format/dates';
import { FormatUtility } from '@/core/format/money';
import type { CardAccountTransactionsItemModel } from './models';

/** When the money has moved; until then, when it was spent. */
export const dateOf = ({
  transactionInitiatedDate,
  transactionSettledDate,
}: CardAccountTransactionsItemModel): string => transactionSettledDate || transactionInitiatedDate;

export const isPending = ({ status }: { status: string }): boolean =>
  status.toUpperCase() === 'PENDING';

/** A transaction in words. Banks fill their descriptions up with blanks. */
export const summaryOf = (transaction: CardAccountTransactionsItemModel) => ({
  amount: FormatUtility.toCurrency(transaction.amount),
  date: formatOnPhone(dateOf(transaction), 'MMMM DD, YYYY'),
  description: transaction.transactionDescription.replace(/\s{2,}/g, ' '),
  status: transaction.status,
  creditOrDebit: transaction.creditOrDebit,
});
export type TransactionSummary = ReturnType<typeof summaryOf>;
