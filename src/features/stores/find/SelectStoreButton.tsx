/*
 * Renders one row of the store list: distance, name, address, availability and a check mark. The
 * store, its stock and whether it can be picked are looked up in the state, while the selection
 * belongs to the parent and comes back as `isSelected` after a press. A row reports its layout
 * only while it is selected, which tells the parent where that store is in the list.
 */
import { type LayoutRectangle, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import {
  type PickupAvailability,
  selectProductIsAvailableForPickup,
} from '@/features/products/details/storeStock';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { selectStore } from '../selectors';
import { selectCanPickUpAt } from './canPickUpAt';

/**
 * The Record type makes the compiler ask for a text as soon as PickupAvailability gains a value.
 */
const IN_WORDS: Record<PickupAvailability, string> = {
  available: 'In Stock',
  unavailable: 'Not Available',
  'bopis-unavailable': 'Pick-up\nUnavailable',
};

/** With a larger font, the availability doesn't fit beside the address. */
const LARGE_TEXT = 1.3;

interface SelectStoreButtonProps {
  storeId: string;
  isSelected: boolean;
  /**
   * May be empty, in which case the id of the variant takes its place in the lookup of the stock.
   */
  productId: string;
  variantId: string;
  /**
   * Adds the availability to both the visible row and the spoken description.
   */
  shouldShowAvailability: boolean;
  /**
   * Keeps the row enabled whatever the store's pickup and stock.
   */
  isChangeMyStore: boolean;
  /**
   * Only shows the distance here; the row has no part in the sorting.
   */
  sortByLocation: boolean;
  handlePressStoreButton: (storeId: string) => void;
  /** Called with the position of the selected store in the list. */
  onPlaceSelected: (place: LayoutRectangle) => void;
}

/** A store to choose from the list. */
export function SelectStoreButton({
  storeId,
  isSelected,
  productId,
  variantId,
  shouldShowAvailability,
  isChangeMyStore,
  sortByLocation,
  handlePressStoreButton,
  onPlaceSelected,
}: SelectStoreButtonProps) {
  const store = useParametricSelector(selectStore, storeId);
  const availability = useParametricSelector(selectProductIsAvailableForPickup, {
    productId: productId || variantId,
    variantId,
    storeKey: store?.key,
  });
  // Stricter than `availability`: the store must also be eligible for pickup, and without any
  // product that alone is enough.
  const canPickUp = useParametricSelector(selectCanPickUpAt, { storeId, productId, variantId });
  // The comparison is strict, so a scale of exactly 1.3 keeps the availability at the right, and
  // 1.5 moves it below the address.
  const isStacked = useWindowDimensions().fontScale > LARGE_TEXT;
  // Has to stay below the hooks, because React needs the same hooks to run in each render, whether
  // or not the store is found.
  if (!store) return null;

  const disabled = !(isChangeMyStore || canPickUp);
  // Built once and placed in one of two spots below. It is `false`, which React renders as
  // nothing, if the availability isn't wanted.
  const stock = shouldShowAvailability && (
    <Text
      style={[
        styles.stock,
        !isStacked && styles.atRight,
        availability === 'available' && styles.inStock,
      ]}
    >
      {IN_WORDS[availability]}
    </Text>
  );

  const { address1, address2, city, stateCode, zip, haversine } = store;
  // Conditions that fail leave `false` or an empty text here, and `filter(Boolean)` drops them
  // before joining, so a missing second address line leaves no stray comma. A distance of 0 is
  // left out too, as in the visible row.
  const spoken = [
    sortByLocation && haversine > 0 && `${haversine} miles`,
    address1,
    address2,
    `${city}, ${stateCode} ${zip}`,
    shouldShowAvailability && IN_WORDS[availability],
  ];

  // The check mark of an unselected row is transparent rather than absent, so selecting a row
  // doesn't shift its content.
  return (
    <Pressable
      accessibilityLabel={`select ${store.name}`}
      aria-selected={isSelected}
      aria-valuetext={spoken.filter(Boolean).join(', ')}
      disabled={disabled}
      onLayout={({ nativeEvent }) => {
        // Layout events come on mount and when the size or position changes. Selecting a row only
        // recolours its check mark, so a tap by itself reports no place.
        if (isSelected) onPlaceSelected(nativeEvent.layout);
      }}
      onPress={() => handlePressStoreButton(storeId)}
      role="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed, disabled && styles.disabled]}
    >
      {sortByLocation && store.haversine > 0 && (
        <View style={styles.distance}>
          <Icons.MapPin size={16} />
          <Text style={styles.line}>{store.haversine} mi</Text>
        </View>
      )}
      <View style={styles.address}>
        <Text style={styles.name}>{store.name}</Text>
        <Text style={styles.line}>{store.address1}</Text>
        {store.address2 !== '' && <Text style={styles.line}>{store.address2}</Text>}
        <Text style={styles.line}>
          {store.city}, {store.stateCode} {store.zip}
        </Text>
        {isStacked && stock}
      </View>
      {!isStacked && stock}
      <Icons.Check color={isSelected ? Colors.BRAND_PRIMARY : Colors.TRANSPARENT} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
  pressed: { backgroundColor: Colors.GRAY_50 },
  disabled: { opacity: 0.6 },
  distance: { alignItems: 'center' },
  address: { flex: 1 },
  name: {
    ...BodyTextStyles.medium,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    textTransform: 'capitalize',
  },
  line: BodyTextStyles.small,
  stock: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
  atRight: { textAlign: 'right' },
  inStock: { color: Colors.GREEN },
});
