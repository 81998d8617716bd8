import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';

interface InputPairProps {
  /** Puts the fields below each other, for when half a line is too narrow. */
  isStacked?: boolean;
  children: ReactNode;
}

/** Two fields side by side. */
export const InputPair = ({ isStacked = false, children }: InputPairProps) => (
  <View style={styles.line}>
    {Children.map(children, (field) => (
      <View style={[styles.field, isStacked && styles.whole]}>{field}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -Spacing.X2 },
  field: { width: '50%', paddingHorizontal: Spacing.X2 },
  whole: { width: '100%' },
});
