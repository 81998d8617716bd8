import { type RouteProp, useRoute } from '@react-navigation/native';
import { useParametricSelector } from '@/core/store/hooks';
import { PageHeader } from '@/ui/headers/PageHeader';
import { HistoryEnd } from '../HistoryEnd';
import { selectPendingTransactionsByMonth } from '../rows';
import { TransactionList } from '../TransactionList';

/** Transactions that the bank hasn't settled yet. */
export function WalletPendingTransactionsScreen() {
  const { cardId } = useRoute<RouteProp<Record<string, { cardId: string }>>>().params;
  const rows = useParametricSelector(selectPendingTransactionsByMonth, cardId);
  return (
    <>
      <PageHeader title="Pending Transactions" />
      <TransactionList
        cardId={cardId}
        footer={<HistoryEnd cardId={cardId} />}
        rows={rows}
        wayUp="always"
      />
    </>
  );
}
