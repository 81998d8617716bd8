import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

interface OptionRowProps {
  children: ReactNode;
  isSelected: boolean;
  /** For screen readers. */
  label: string;
  /** The rest of the row's texts, which the label replaces for screen readers. */
  value?: string;
  onPress: () => void;
}

/** One of several options in a sheet. */
export const OptionRow = ({ children, isSelected, label, value, onPress }: OptionRowProps) => (
  <PressableWrapper
    accessibilityLabel={label}
    accessibilityRole="button"
    aria-selected={isSelected}
    aria-valuetext={value}
    onPress={onPress}
    style={styles.row}
  >
    {/* The row already tells whether it is selected. */}
    <View aria-hidden>
      <RadioButton isSelected={isSelected} onPress={onPress} />
    </View>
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
