import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

interface OptionRowProps {
  children: ReactNode;
  isSelected: boolean;
  /** For screen readers. */
  label: string;
  /** The label of the circle in the row. */
  radioLabel?: string;
  onPress: () => void;
}

/** One of several options in a sheet. */
export const OptionRow = ({
  children,
  isSelected,
  label,
  radioLabel = label,
  onPress,
}: OptionRowProps) => (
  <PressableWrapper
    accessibilityLabel={label}
    aria-selected={isSelected}
    onPress={onPress}
    style={styles.row}
  >
    <RadioButton isSelected={isSelected} label={radioLabel} onPress={onPress} />
    {children}
  </PressableWrapper>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
  },
});
