import { type RouteProp, useRoute } from '@react-navigation/native';
import { useParametricSelector } from '@/core/store/hooks';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { HistoryEnd } from '../HistoryEnd';
import { selectPendingTransactionsByMonth } from '../rows';
import { TransactionList } from '../TransactionList';

/** What the bank has not booked yet. */
export function WalletPendingTransactionsScreen() {
  const { cardId } = useRoute<RouteProp<Record<string, { cardId: string }>>>().params;
  const rows = useParametricSelector(selectPendingTransactionsByMonth, cardId);
  return (
    <>
      <GlobalHeader textAlign="center" title="Pending Transactions" titleStyle="secondary" />
      <TransactionList
        cardId={cardId}
        footer={<HistoryEnd cardId={cardId} />}
        rows={rows}
        wayUp="always"
      />
    </>
  );
}
