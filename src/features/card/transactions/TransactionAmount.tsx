/*
 * Shows an amount that has already been formatted, and marks credits by sign and colour.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';

interface TransactionAmountProps {
  type?: string;
  amount: string;
}

/** Credits are green. */
export const TransactionAmount = ({ type, amount }: TransactionAmountProps) => {
  const isCredit = type === 'CREDIT';
  // The model's amounts are unsigned, so "$5.00" becomes "-$5.00" for a credit. An empty amount
  // gets no lone minus.
  return (
    <Text maxFontSizeMultiplier={1.5} style={[styles.amount, isCredit && styles.credit]}>
      {isCredit && amount ? `-${amount}` : amount}
    </Text>
  );
};

const styles = StyleSheet.create({
  amount: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'right' },
  credit: { color: Colors.GREEN },
});
