import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';

/** From this font scale on "State" no longer fits beside "City". */
export const LARGE_TEXT = 1.2;

interface InputPairProps {
  /** One below the other, where half a line is too little. */
  isStacked?: boolean;
  children: ReactNode;
}

/** Fields in half a line each. */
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
