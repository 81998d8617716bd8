/*
 * Lists a card's pending transactions by month. Any page can contain pending ones, so the footer
 * is a `HistoryEnd`, which loads the remaining pages after `TransactionList` has asked for the
 * first.
 */
import type { WalletStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useParams } from '@/ui/screens/useParams';
import { HistoryEnd } from '../HistoryEnd';
import { selectPendingTransactionsByMonth } from '../rows';
import { TransactionList } from '../TransactionList';

declare module '@/core/routeParams' {
  interface RouteParams {
    [WalletStackScreens.WALLET_PENDING_TRANSACTIONS]: { cardId: string };
  }
}

/** Transactions that the bank hasn't settled yet. */
export function WalletPendingTransactionsScreen() {
  const { cardId } = useParams<typeof WalletStackScreens.WALLET_PENDING_TRANSACTIONS>();
  // With transactions but none pending, only the title row is left. It draws nothing here, because
  // no `title` is passed.
  const rows = useParametricSelector(selectPendingTransactionsByMonth, cardId);
  return (
    <>
      <PageHeader title="Pending Transactions" />
      <TransactionList
        cardId={cardId}
        footer={<HistoryEnd cardId={cardId} />}
        rows={rows}
        topButton="always"
      />
    </>
  );
}
