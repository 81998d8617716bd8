/*
 * Draws a label and an arrow as one pressable row, with the caller's handler wrapped by
 * `useWhileOpen`, and exports the row's minimum height.
 */
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/**
 * A lower bound, not a fixed height: enlarged text or a label that wraps makes the row taller.
 */
export const ENTRY_ROW_HEIGHT = Spacing.X12;

/** A link to a page, shown below a row of the account tab. */
export function EntryRow({ label, onPress }: { label: string; onPress: () => void }) {
  const whileOpen = useWhileOpen();
  return (
    <Tappable accessibilityRole="button" onPress={whileOpen(onPress)} style={styles.row}>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label}
      </Text>
      <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />
    </Tappable>
  );
}

/**
 * React Native doesn't shrink items by default, so without `flexShrink` a long label could push
 * the arrow out of the row instead of wrapping.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: ENTRY_ROW_HEIGHT,
    marginLeft: Spacing.X6,
    paddingRight: Spacing.X4,
    borderBottomColor: Colors.GRAY_100,
    borderBottomWidth: 1,
  },
  label: { ...BodyTextStyles.medium, flexShrink: 1 },
});
