import { createSelector } from '@reduxjs/toolkit';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { pickupStoreOf } from '@/features/stores/data/selectors';
import { StoreInfoBlock } from '@/features/stores/info/StoreInfoBlock';
import { PageDivider } from '@/ui/headers/PageDivider';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** The ids of the stores where something of the placed order waits, each once. */
const selectPickupStoreIds = createSelector(
  ({ orders }: RootState) => orders.orderConfirmation?.items,
  ({ stores }: RootState) => stores.entities,
  (items = [], stores) => {
    const ids = items
      .filter(({ isSameDayDelivery }) => !isSameDayDelivery)
      .map(({ pickUpFromStoreId }) => pickupStoreOf(stores, pickUpFromStoreId)?.id);
    return [...new Set(ids.filter((id) => id !== undefined))];
  },
);

/** Where to collect the order. */
export function PickupStores() {
  const storeIds = useAppSelector(selectPickupStoreIds);
  if (storeIds.length === 0) return null;
  return (
    <>
      <PageDivider title="Store Pick Up" />
      <View style={styles.stores}>
        {storeIds.map((storeId) => (
          <StoreInfoBlock
            addressOnly
            backgroundColor={Colors.GRAY_100}
            key={storeId}
            storeId={storeId}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ stores: { gap: Spacing.X3, padding: Spacing.GUTTER } });
