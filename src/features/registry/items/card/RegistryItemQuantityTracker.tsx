/*
 * Shows how many of an item were purchased, a progress bar, and how many are still needed. The
 * three numbers come from the caller, and the needed count is displayed as given, not calculated
 * from the other two.
 */
import { StyleSheet, Text, View } from 'react-native';
import { StepperProgressBar } from '@/ui/controls/StepperProgressBar';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface RegistryItemQuantityTrackerProps {
  purchasedQuantity: number;
  requestedQuantity: number;
  remainingQuantity: number;
}

/** The number of purchased and needed items. */
export const RegistryItemQuantityTracker = ({
  purchasedQuantity,
  requestedQuantity,
  remainingQuantity,
}: RegistryItemQuantityTrackerProps) => (
  <View style={styles.tracker}>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {`${purchasedQuantity} / ${requestedQuantity} purchased`}
    </Text>
    <StepperProgressBar progressAsDecimal={purchasedQuantity / (requestedQuantity || 1)} />
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>{`${remainingQuantity} needed`}</Text>
  </View>
);

const styles = StyleSheet.create({
  tracker: { gap: Spacing.X1 },
  text: { ...BodyTextStyles.extraSmall, color: Colors.TEXT_SUBTLE },
});
