/*
 * Draws one value as a full-width row, with a check mark if it is the selected one. A tap applies
 * the choice through the value's hook and then reports back, so that the parent can close the
 * sheet.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useVariantAttribute } from './useVariantAttribute';

interface VariantAttributeRowProps {
  variantAttributeId: string;
  /**
   * Called after every tap, also when the value was selected before and nothing changed.
   */
  onChosen: () => void;
}

/** A value in the sheet of a `VariantAttributeDropdown`. Unavailable values can be chosen too. */
export function VariantAttributeRow({ variantAttributeId, onChosen }: VariantAttributeRowProps) {
  const { name, isAvailable, isSelected, toggle } = useVariantAttribute(variantAttributeId);
  return (
    <Pressable
      accessibilityLabel={name}
      aria-selected={isSelected}
      onPress={() => {
        // Tapping the selected row must keep the choice, so the toggle is skipped and the sheet
        // just closes. Without this check a shopper who confirms the current value would toggle
        // it.
        if (!isSelected) toggle();
        onChosen();
      }}
      role="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {isAvailable ? name : `${name} (not available)`}
      </Text>
      {isSelected && (
        <View style={styles.mark}>
          <Icons.Check color={Colors.BRAND_PRIMARY} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: 56,
    paddingHorizontal: Spacing.X14,
    paddingVertical: Spacing.X2,
    borderBottomColor: Colors.NEUTRAL,
    borderBottomWidth: 1,
  },
  pressed: { backgroundColor: Colors.NEUTRAL_LIGHT },
  text: { ...BodyTextStyles.medium, color: Colors.NEUTRAL_DARK, textAlign: 'center' },
  mark: { position: 'absolute', right: Spacing.X5 },
});
