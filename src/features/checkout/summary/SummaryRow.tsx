/*
 * Lays out a label on the left and an amount on the right, for ordinary rows and for the total.
 * SummaryTotalRow reuses SummaryRow with bold styles between two borders. The amount goes through
 * LoadingText, which also receives it when it is undefined.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { LoadingText } from '@/ui/loaders/LoadingText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface SummaryRowProps {
  label: string;
  amount?: string;
  /** Whether the amount may still change. */
  isEstimate?: boolean;
  /** Whether the amount is subtracted. */
  isDeduction?: boolean;
  /**
   * This and amountStyle come last in their style arrays, so they override the row's own font and
   * colour.
   */
  labelStyle?: StyleProp<TextStyle>;
  amountStyle?: StyleProp<TextStyle>;
  /** Shown next to the label. */
  children?: ReactNode;
}

/** An amount in a price summary. */
export const SummaryRow = ({
  label,
  amount,
  isEstimate,
  isDeduction,
  labelStyle,
  amountStyle,
  children,
}: SummaryRowProps) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <Text
        maxFontSizeMultiplier={1.25}
        style={[styles.text, styles.name, isEstimate && styles.estimate, labelStyle]}
      >
        {isEstimate ? `Est. ${label}` : label}
      </Text>
      {children}
    </View>
    <LoadingText
      style={[styles.text, styles.amount, isDeduction && styles.deduction, amountStyle]}
      text={amount}
    />
  </View>
);

/** The total below the other rows. */
export const SummaryTotalRow = ({ label, amount }: { label: string; amount: string }) => (
  <View style={styles.total}>
    <SummaryRow amount={amount} amountStyle={styles.bold} label={label} labelStyle={styles.bold} />
  </View>
);

/**
 * React Native views don't shrink by default. The label and its text are allowed to, while the
 * amount isn't, so a long label wraps instead of pushing the amount out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.X3 },
  label: { flexDirection: 'row', flexShrink: 1, alignItems: 'center' },
  text: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
  name: { flexShrink: 1 },
  amount: { flexShrink: 0 },
  estimate: { fontStyle: 'italic' },
  deduction: { color: Colors.BRAND_PRIMARY },
  bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  total: {
    marginVertical: Spacing.X2,
    paddingVertical: Spacing.X4,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL,
  },
});
