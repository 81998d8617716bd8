/*
 * Draws one choice of a radio group. It keeps no state: the parent decides which row is selected
 * and changes that in onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

interface OptionRowProps {
  isSelected: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A radio button with a frame, such as a reason or refund method. */
export const OptionRow = ({ isSelected, onPress, children }: OptionRowProps) => (
  <Tappable
    aria-checked={isSelected}
    onPress={onPress}
    role="radio"
    style={[styles.row, isSelected && styles.selected]}
  >
    <View style={styles.content}>{children}</View>
    <Icons.Check color={isSelected ? Colors.BRAND_PRIMARY : Colors.TRANSPARENT} />
  </Tappable>
);

/**
 * The border is 2 wide in both states and the unselected check icon is transparent rather than
 * absent, so selecting a row changes colours without moving its content.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    padding: Spacing.X4,
    borderColor: Colors.NEUTRAL,
    borderWidth: 2,
  },
  selected: { borderColor: Colors.BRAND_PRIMARY },
  content: { flex: 1 },
});
