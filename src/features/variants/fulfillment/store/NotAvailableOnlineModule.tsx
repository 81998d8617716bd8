/*
 * Shows the stock of the chosen variant in the shopper's store, with a button to change that
 * store. The product's store id leads to both the name on display and the key for the stock
 * lookup. Choosing another store changes that id in the state, and the name and the stock follow
 * together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { selectProductIsAvailableForPickup } from '@/features/products/details/storeStock';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { selectProductSpecificStoreId } from '@/features/stores/productStores';
import { selectStoreKey, selectStoreName } from '@/features/stores/selectors';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { usePickUpStoreFinder } from './usePickUpStoreFinder';

/** For products that are only sold in stores. Shows whether the shopper's store has the product. */
export function NotAvailableOnlineModule() {
  // "" means that no valid variant is chosen. Then a prompt replaces the stock text, and the store
  // can't be changed yet.
  const hasVariant = useProductIdSelector(selectValidSelectedVariantId) !== '';
  const storeId = useProductIdSelector(selectProductSpecificStoreId);
  const storeName = useParametricSelector(selectStoreName, storeId);
  const storeKey = useParametricSelector(selectStoreKey, storeId);
  // The hook supplies the product and variant; the store key is added here because the stock
  // selector needs all three.
  const availability = useChosenVariantSelector((state, variant) =>
    selectProductIsAvailableForPickup(state, { ...variant, storeKey }),
  );
  const findStore = usePickUpStoreFinder();
  // Any result other than `available` is shown as not available, so a new kind of result would be
  // too until it is handled here.
  const isAvailable = availability === 'available';
  const stock = isAvailable ? 'Available' : 'Not Available';
  return (
    <View style={styles.module}>
      <Text maxFontSizeMultiplier={1.5} style={styles.title}>
        Available In-Store Only
      </Text>
      <View style={styles.row}>
        {isAvailable && <Icons.CircleCheck color={Colors.GREEN} size={16} />}
        <Text maxFontSizeMultiplier={1.5} style={[styles.stock, isAvailable && styles.available]}>
          {hasVariant ? stock : 'Select options to see availability'}
        </Text>
      </View>
      <View style={styles.row}>
        <Text maxFontSizeMultiplier={1.5} style={styles.store}>
          {storeName}
        </Text>
        <TextButton disabled={!hasVariant} onPress={findStore} title="Change" />
      </View>
    </View>
  );
}

/**
 * `uppercase` changes how the stock text is drawn, not the string itself. The catalogue test
 * matches "Not Available" in this spelling, followed directly by the store's name, so the order of
 * the two rows matters to it as well.
 */
const styles = StyleSheet.create({
  module: { alignItems: 'center', gap: Spacing.X1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  title: { ...BodyTextStyles.large, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  stock: {
    ...BodyTextStyles.small,
    color: Colors.GRAY_500,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  available: { color: Colors.GREEN },
  store: { ...BodyTextStyles.medium, color: Colors.TEXT },
});
