/*
 * Draws a pressable row with a checkbox, a label and an optional count. It serves both attribute
 * values, which come with a count, and price ranges, which have none. The checked state is the
 * caller's, so a press alone does not change the box.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface FilterCheckRowProps {
  label: string;
  /**
   * Left out where no count is known. A count of 0 is still shown, as "(0)", because the check is
   * for undefined.
   */
  count?: number;
  isChecked: boolean;
  onPress: () => void;
}

/** A filter with a checkbox. */
export function FilterCheckRow({ label, count, isChecked, onPress }: FilterCheckRowProps) {
  // The whole row acts as one checkbox for screen readers, with the count as its value text.
  return (
    <Tappable
      accessibilityLabel={label}
      aria-checked={isChecked}
      aria-valuetext={count?.toString()}
      onPress={onPress}
      role="checkbox"
      style={styles.row}
    >
      <View style={[styles.box, isChecked && styles.checked]}>
        {isChecked && <Icons.Check color={Colors.WHITE} size={16} />}
      </View>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label}
      </Text>
      {count !== undefined && (
        <Text maxFontSizeMultiplier={1.5} style={styles.count}>
          ({count})
        </Text>
      )}
    </Tappable>
  );
}

/**
 * A long label shrinks and wraps, and the row can grow beyond its minimum height of 44.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3, minHeight: 44 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: Colors.GRAY_500,
    borderRadius: 3,
    borderWidth: 1,
  },
  checked: { backgroundColor: Colors.BRAND_PRIMARY, borderColor: Colors.BRAND_PRIMARY },
  label: { ...BodyTextStyles.small, flexShrink: 1, color: Colors.TEXT },
  count: { ...BodyTextStyles.small, color: Colors.GRAY_500 },
});
