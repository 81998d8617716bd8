/*
 * Draws one row of a list of choices. The selection belongs to the caller: a press only calls
 * `onPress`, and the row changes its look when it is rendered with another `isSelected`.
 */
import { StyleSheet, Text } from 'react-native';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface SheetOptionProps {
  label: string;
  /**
   * Sets the label's color and the check mark, and also `aria-selected`, because screen readers
   * can't convey the first two.
   */
  isSelected: boolean;
  onPress: () => void;
  /** Milliseconds before `onPress`, so that the shopper can see the tap. */
  delayBeforePress?: number;
}

/** An option in a sheet, with a check mark if it is selected. */
export const SheetOption = ({ label, isSelected, onPress, delayBeforePress }: SheetOptionProps) => (
  <RowWrapper>
    <PressableWrapper
      accessibilityLabel={label}
      accessibilityRole="button"
      aria-selected={isSelected}
      delayBeforePress={delayBeforePress}
      onPress={onPress}
      style={styles.option}
    >
      <Text maxFontSizeMultiplier={1.5} style={[styles.label, isSelected && styles.selected]}>
        {label}
      </Text>
      {isSelected && <Icons.Check color={Colors.BRAND_PRIMARY} size={20} />}
    </PressableWrapper>
  </RowWrapper>
);

/**
 * The minimum height is more than the 20 of the check mark, so selecting an option doesn't make
 * its row jump. The row can still grow with an enlarged font.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: Spacing.GUTTER_TEXT,
  },
  label: { ...BodyTextStyles.medium, color: Colors.TEXT },
  selected: { color: Colors.BRAND_PRIMARY },
});
