import { type ReactElement, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { FastList, type FastListHandle } from '@/platform/FastList';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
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

/** How much of the way to the top can be seen: the rows of the rest aren't drawn. */
const LAST_STRETCH = 300;

/** A card's transactions under their months. */
export function TransactionList({
  cardId,
  rows,
  title,
  header,
  footer,
  wayUp,
}: TransactionListProps) {
  const list = useRef<FastListHandle>(null);
  const [isLow, setIsLow] = useState(false);
  const nothing = title && <NoneFound />;

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    if (contentOffset.y <= 0) setIsLow(false);
    else if (contentOffset.y >= layoutMeasurement.height / 2) setIsLow(true);
  }
  function scrollToTop() {
    if (isLow) list.current?.scrollToOffset({ offset: LAST_STRETCH, animated: false });
    list.current?.scrollToOffset({ offset: 0, animated: true });
    setIsLow(false);
  }
  return (
    <View style={LayoutStyles.fill}>
      <FastList
        data={rows}
        heightOf={heightOf}
        keyExtractor={keyOf}
        ListFooterComponent={footer}
        ListHeaderComponent={header}
        onScroll={follow}
        ref={list}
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
        scrollEventThrottle={100}
      />
      {(wayUp === 'always' || (wayUp && isLow)) && (
        <IconButton label="scroll to top" onPress={scrollToTop} style={styles.toTop}>
          <Icons.Chevrons color={Colors.WHITE} />
        </IconButton>
      )}
    </View>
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
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X2,
    color: Colors.GRAY_700,
    backgroundColor: Colors.GRAY_100,
  },
  toTop: {
    position: 'absolute',
    right: Spacing.GUTTER,
    bottom: Spacing.X6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: Colors.BRAND_PRIMARY,
    boxShadow: `0 2px 6px ${Colors.TRANSPARENT_DARK_30}`,
  },
});
