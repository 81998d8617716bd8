/*
 * Derives the pickup stores from the items of the confirmed order and the loaded stores, and draws
 * one address block for each. The selector passes on whole stores, but only their ids are used
 * here, since each block is given just a `storeId`.
 */
import { createSelector } from '@reduxjs/toolkit';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { StoreInfoBlock } from '@/features/stores/info/StoreInfoBlock';
import { pickupStoresOf } from '@/features/stores/selectors';
import { PageDivider } from '@/ui/headers/PageDivider';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/**
 * Memoized, so the list keeps its identity until the items or the stores change. Without a
 * confirmation the items default to an empty list.
 */
const selectPickupStores = createSelector(
  ({ orders }: RootState) => orders.orderConfirmation?.items,
  ({ stores }: RootState) => stores.entities,
  (items = [], stores) => pickupStoresOf(stores, items),
);

/** The stores where the order is picked up. */
export function PickupStores() {
  const stores = useAppSelector(selectPickupStores);
  // Leaves out the divider with its title too, so an order without pickups shows no empty section.
  if (stores.length === 0) return null;
  return (
    <>
      <PageDivider title="Store Pick Up" />
      <View style={styles.stores}>
        {stores.map(({ id }) => (
          <StoreInfoBlock addressOnly backgroundColor={Colors.GRAY_100} key={id} storeId={id} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ stores: { gap: Spacing.X3, padding: Spacing.GUTTER } });
