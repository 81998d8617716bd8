import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { LongList } from '@/ui/controls/LongList';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { NoneFound, NoTransactions } from './NoTransactions';
import type { TransactionListRow } from './rows';
import { WalletTransactionItem } from './WalletTransactionItem';

interface TransactionListProps {
  cardId: string;
  rows: TransactionListRow[];
  /** Stands over the first month, and says so when there is none. */
  title?: ReactElement;
  header?: ReactElement;
  footer: ReactElement;
  /** When a button leads back to the top. */
  wayUp?: 'always' | 'from below';
}

// A browser has to be told, and corrects it where a text takes a second line.
const HEIGHTS = { searchLabel: 58, loading: 69, date: 40, transaction: 69 };

/** A card's transactions under their months. */
export function TransactionList({
  cardId,
  rows,
  title,
  header,
  footer,
  wayUp,
}: TransactionListProps) {
  const nothing = title && <NoneFound />;
  return (
    <LongList
      data={rows}
      heightOf={heightOf}
      keyExtractor={keyOf}
      ListFooterComponent={footer}
      ListHeaderComponent={header}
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
      wayUp={wayUp}
    />
  );
}

const heightOf = ({ type }: TransactionListRow) => HEIGHTS[type];

/** Names of months come again. */
const keyOf = ({ type, value }: TransactionListRow, index: number) =>
  type === 'date' ? `${value}_${index}` : value;

const Month = ({ name }: { name: string }) => (
  <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.month}>
    {name}
  </Text>
);

const styles = StyleSheet.create({
  month: {
    ...HeadingTextStyles.title5,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X2,
    color: Colors.GRAY_700,
    backgroundColor: Colors.GRAY_100,
  },
});
