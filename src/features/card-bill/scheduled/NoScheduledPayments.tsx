/*
 * Shows a centered text in place of scheduled payments; callers such as AutoPayDetails pass their
 * own, with `\n` where a line should break.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LayoutStyles } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

interface NoScheduledPaymentsProps {
  text?: string;
}

export const NoScheduledPayments = ({
  text = 'No Scheduled\nPayments',
}: NoScheduledPaymentsProps) => (
  <View style={LayoutStyles.center}>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  text: { ...HeadingTextStyles.title3, textAlign: 'center' },
});
