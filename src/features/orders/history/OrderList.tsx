import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { FastList } from '@/platform/scrolling/FastList';
import { TextButton } from '@/ui/buttons/TextButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useEndReached } from '@/ui/screens/useEndReached';
import { Spacing } from '@/ui/theme/spacing';
import { getOrders } from '../operations';

export const ORDERS_FAILURE = 'We could not load your orders. Please try again later.';

interface OrderListProps<Row> {
  rows: Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Whether there are older orders to load. */
  hasMore: boolean;
  hasNextPageFailed: boolean;
  /** Whether older orders are loading. */
  isPaginating: boolean;
  onNextPage: () => void;
  /** Shown below the last order. */
  footer: ReactElement;
}

/** Orders of one kind, newest first. Older ones load when the shopper scrolls to the end. */
export function OrderList<Row>({
  rows,
  keyOf,
  renderRow,
  hasMore,
  hasNextPageFailed,
  isPaginating,
  onNextPage,
  footer,
}: OrderListProps<Row>) {
  const dispatch = useAppDispatch();
  const reload = () => dispatch(getOrders(undefined));
  const readOn = () => {
    if (hasMore && !isPaginating) onNextPage();
  };
  const onEndReached = useEndReached(rows.length, readOn);
  return (
    <FastList
      data={rows}
      keyExtractor={keyOf}
      ListFooterComponent={
        isPaginating ? (
          <View style={styles.pending}>
            <LoadingIndicator />
          </View>
        ) : (
          <>
            {hasNextPageFailed && <ErrorBox message={ORDERS_FAILURE} />}
            {hasMore && (
              <View style={styles.offer}>
                <TextButton onPress={readOn} title="Show older orders" />
              </View>
            )}
            {footer}
          </>
        )
      }
      onEndReached={onEndReached}
      onEndReachedThreshold={0.3}
      onRefresh={reload}
      refreshing={false}
      renderItem={({ item }) => renderRow(item)}
    />
  );
}

const styles = StyleSheet.create({
  pending: { alignItems: 'center', justifyContent: 'center', height: 72 },
  offer: { alignItems: 'center', padding: Spacing.X6 },
});
