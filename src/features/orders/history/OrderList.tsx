import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { FastList } from '@/platform/FastList';
import { TextButton } from '@/ui/buttons/TextButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useEndReached } from '@/ui/screens/useEndReached';
import { Spacing } from '@/ui/theme/spacing';
import { getOrders } from '../operations';

interface OrderListProps<Row> {
  rows: Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** There are older ones. */
  hasMore: boolean;
  /** They are on their way. */
  isPaginating: boolean;
  onNextPage: () => void;
  /** What is said under the last one. */
  footer: ReactElement;
}

/** Orders of one kind, the newest first. Older ones come as the shopper reads on. */
export function OrderList<Row>({
  rows,
  keyOf,
  renderRow,
  hasMore,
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
      ListEmptyComponent={<Offer onPress={reload} title="Try Again" />}
      ListFooterComponent={
        isPaginating ? (
          <View style={styles.pending}>
            <LoadingIndicator />
          </View>
        ) : (
          <>
            {hasMore && <Offer onPress={readOn} title="Show older orders" />}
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

/** Stands where there could be more orders. */
const Offer = (button: { title: string; onPress: () => void }) => (
  <View style={styles.offer}>
    <TextButton {...button} />
  </View>
);

const styles = StyleSheet.create({
  pending: { alignItems: 'center', justifyContent: 'center', height: 72 },
  offer: { alignItems: 'center', padding: Spacing.X6 },
});
