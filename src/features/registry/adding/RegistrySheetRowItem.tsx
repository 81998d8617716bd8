/*
 * Draws one registry in the sheet as a selectable row with its name, item count and a badge if it
 * already holds the variant. The selected row also shows a quantity picker, which makes it taller.
 * That growth triggers a layout event, through which the row tells its parent where it now is.
 * Selection and quantity belong to the parent, so the row itself keeps no state.
 */
import { type LayoutRectangle, StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { Tappable } from '@/ui/buttons/Tappable';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { RegistryQuantityPicker } from '../items/RegistryQuantityPicker';
import { selectIsVariantInSpecificRegistry, selectRegistry } from '../selectors';

interface RegistrySheetRowItemProps {
  registryId: string;
  /**
   * Used only to look up whether this registry already contains the variant. The badge doesn't
   * stop the shopper from selecting the row again.
   */
  variantId: string;
  /**
   * Shows the quantity picker and also decides whether a layout change is reported.
   */
  isSelected: boolean;
  /**
   * Given to both the row and its radio button. The row is marked as not accessible, so assistive
   * technology and the Tab key meet one control instead of two.
   */
  onPress: () => void;
  /** Called with the row's position when the quantity field appears in it. */
  onGrown: (row: LayoutRectangle) => void;
  /**
   * Kept by the parent and shared between rows, so it survives a change of selection.
   */
  quantity: number;
  onQuantityChange: (quantity: number) => void;
}

/** A registry that a product can be added to, or that already contains it. */
export function RegistrySheetRowItem({
  registryId,
  variantId,
  isSelected,
  onPress,
  onGrown,
  quantity,
  onQuantityChange,
}: RegistrySheetRowItemProps) {
  // Looked up by id, so the parent can pass ids alone and a change to one registry reaches its row
  // directly.
  const registry = useParametricSelector(selectRegistry, registryId);
  const isAdded = useParametricSelector(selectIsVariantInSpecificRegistry, {
    registryId,
    variantId,
  });
  // A registry that is no longer in the store leaves no row. The check follows the hooks, which
  // must run on every render. Below it, `onLayout` fires again when the picker appears; a row that
  // shrinks after losing the selection fires it too, but `isSelected` is false by then.
  if (!registry) return null;
  return (
    <View
      onLayout={({ nativeEvent }) => isSelected && onGrown(nativeEvent.layout)}
      style={styles.row}
    >
      <Tappable accessible={false} onPress={onPress} style={styles.choice}>
        <View style={styles.texts}>
          <Text maxFontSizeMultiplier={1.5} numberOfLines={1} style={styles.name}>
            {registry.name}
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.count}>
            {`${registry.itemCount} items`}
          </Text>
          {isAdded && (
            <Text maxFontSizeMultiplier={1.2} style={styles.badge}>
              Item in Registry
            </Text>
          )}
        </View>
        <RadioButton
          isSelected={isSelected}
          label={registry.name || 'Registry'}
          onPress={onPress}
        />
      </Tappable>
      {isSelected && (
        <RegistryQuantityPicker
          maxQuantity={99}
          onQuantityChange={onQuantityChange}
          quantity={quantity}
        />
      )}
    </View>
  );
}

/**
 * `texts` takes the spare width of the row, which pushes the radio buttons to the same edge
 * whatever the length of the name.
 */
const styles = StyleSheet.create({
  row: {
    gap: Spacing.X3,
    paddingVertical: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
  },
  choice: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X4 },
  texts: { flex: 1 },
  name: { ...BodyTextStyles.medium, color: Colors.TEXT },
  count: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
  badge: {
    ...BodyTextStyles.extraSmall,
    alignSelf: 'flex-start',
    marginTop: Spacing.X1,
    paddingHorizontal: Spacing.X2,
    borderLeftWidth: 3,
    borderLeftColor: Colors.BRAND_PRIMARY,
    color: Colors.TEXT,
  },
});
