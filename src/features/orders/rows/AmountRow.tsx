/*
 * Lays out a label and its value at opposite ends of one row. The optional style is applied after
 * the base style to both texts, so it overrides the base, and a missing value leaves just the
 * label.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface AmountRowProps {
  label: string;
  value?: string;
  style?: object;
}

export const AmountRow = ({ label, value, style }: AmountRowProps) => (
  <View style={styles.row}>
    <Text maxFontSizeMultiplier={1.5} style={[styles.text, style]}>
      {label}
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={[styles.text, style]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.X4 },
  text: BodyTextStyles.medium,
});
