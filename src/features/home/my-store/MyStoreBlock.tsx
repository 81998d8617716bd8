/*
 * Draws the body of the expanded store box in one of three states: a loading indicator, a prompt
 * to pick a store, or the store's details with its actions. The store and the pending flag come
 * from Redux. `changeStore` serves both the prompt and the details, and it collapses the box
 * through the callback from the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { openMap } from '@/core/links/openMap';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { StringUtility } from '@/core/text/StringUtility';
import { fullAddress, selectStoreDetailsArePending } from '@/features/stores/detailsSelectors';
import { useStoreFinder } from '@/features/stores/find/useStoreFinder';
import { StoreHoursComponent } from '@/features/stores/hours/StoreHoursComponent';
import { getStores } from '@/features/stores/operations';
import { selectSelectedStore, selectStoreIds } from '@/features/stores/selectors';
import { TextButton } from '@/ui/buttons/TextButton';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { callPhone } from '@/ui/text/callPhone';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/** The address and opening hours of the shopper's store, with a button to change it. */
export function MyStoreBlock({ onRequestClose }: { onRequestClose?: () => void }) {
  const dispatch = useAppDispatch();
  const openStores = useStoreFinder({ isChangeMyStore: true });
  const store = useAppSelector(selectSelectedStore);
  // Tells whether a list of stores is loaded, which is separate from whether the shopper has
  // selected one.
  const hasStores = useAppSelector(selectStoreIds).length > 0;
  const isPending = useAppSelector(selectStoreDetailsArePending);

  // Collapses the box and then opens the finder, so the box is no longer expanded when the shopper
  // comes back. The callback is optional, so the block also works without a box around it.
  function changeStore() {
    onRequestClose?.();
    openStores();
    // The finder opens without waiting for the list. Stores that are already loaded aren't
    // requested again.
    if (!hasStores) dispatch(getStores());
  }

  // Comes before the check for a store. Otherwise a shopper whose store is still loading would
  // briefly be told to select one.
  if (isPending) {
    return (
      <View style={styles.pending}>
        <FullScreenActivityIndicator />
      </View>
    );
  }
  if (!store) {
    return (
      <View style={styles.block}>
        <SectionHeader fontSize={16} title="Select a Store" />
        <TextButton onPress={changeStore} title="Store List" />
      </View>
    );
  }
  const { name, address1, address2, city, stateCode, zip } = store;
  // Empty or missing parts are dropped so that they leave no blank line: a store with a name,
  // `address1` and a city but an empty `address2` gives three lines, not four.
  const address = [name, address1, address2, `${city}, ${stateCode} ${zip}`].filter(Boolean);
  return (
    <View style={styles.block}>
      <SectionHeader fontSize={16} title="My Store" />
      <Text maxFontSizeMultiplier={1.5} style={styles.address}>
        {address.join('\n')}
      </Text>
      <TextButton
        onPress={() => callPhone(store.phone)}
        title={StringUtility.formatPhoneNumber(store.phone)}
      />
      <StoreHoursComponent storeId={store.id} />
      <View style={styles.buttons}>
        <TextButton onPress={changeStore} title="Change Store" />
        <TextButton onPress={() => openMap(fullAddress(store))} title="Get Directions" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pending: { padding: Spacing.X9 },
  block: {
    alignItems: 'center',
    gap: Spacing.X3,
    paddingBottom: Spacing.X5,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingTop: Spacing.X2,
  },
  address: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: Spacing.X8,
    rowGap: Spacing.X3,
  },
});
