import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { LongList } from '@/ui/controls/LongList';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { NoneFound, NoTransactions } from './NoTransactions';
import { getCardAccountTransactions } from './operations';
import { selectTransactionIds, type TransactionListRow } from './rows';
import { selectTransactionSearchDate } from './selectors';
import { WalletTransactionItem } from './WalletTransactionItem';

interface TransactionListProps {
  cardId: string;
  rows: TransactionListRow[];
  /** Shown above the first month. If it is set, an empty list says that nothing was found. */
  title?: ReactElement;
  header?: ReactElement;
  footer: ReactElement;
  /** When to show the button that scrolls to the top. */
  topButton?: 'always' | 'from below';
}

// Estimated row heights for browsers. They are corrected if a text needs two lines.
const HEIGHTS = { searchLabel: 58, loading: 69, date: 40, transaction: 69 };

/** A card's transactions, grouped by month. */
export function TransactionList({
  cardId,
  rows,
  title,
  header,
  footer,
  topButton,
}: TransactionListProps) {
  const startDate = useParametricSelector(selectTransactionSearchDate, cardId);
  const read = useRead(getCardAccountTransactions, { cardId, startDate });
  // A search by date removes the stored transactions. A response without a body then leaves none.
  const hasData = useParametricSelector(selectTransactionIds, cardId) !== undefined;
  const hasFailed = !(read.isKnown && hasData) && !read.isPending;
  useRefreshWhenShown([read]);
  const nothing = title && <NoneFound />;
  return (
    <LongList
      data={rows}
      heightOf={heightOf}
      keyExtractor={keyOf}
      ListFooterComponent={footer}
      ListHeaderComponent={
        <>
          {header}
          <ErrorBox message={hasFailed && 'Your transactions didn’t load.'} onPress={read.load} />
        </>
      }
      renderItem={({ item }) => {
        if (item.type === 'transaction') {
          return <WalletTransactionItem cardId={cardId} transactionId={item.value} />;
        }
        if (item.type === 'date') return <Month name={item.value} />;
        if (item.type === 'loading')
          return <NoTransactions cardId={cardId}>{nothing}</NoTransactions>;
        return (
          <>
            {title}
            {rows.length === 1 && nothing}
          </>
        );
      }}
      topButton={topButton}
    />
  );
}

const heightOf = ({ type }: TransactionListRow) => HEIGHTS[type];

/** The same month can appear more than once. */
const keyOf = ({ type, value }: TransactionListRow, index: number) =>
  type === 'date' ? `${value}_${index}` : value;

const Month = ({ name }: { name: string }) => <Heading style={styles.month}>{name}</Heading>;

const styles = StyleSheet.create({
  month: {
    ...HeadingTextStyles.title5,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X2,
    color: Colors.GRAY_700,
    backgroundColor: Colors.GRAY_100,
  },
});
