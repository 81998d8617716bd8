/*
 * Draws two fixed paragraphs about the kinds of points next to a close button. It keeps no state:
 * the parent decides whether the bar is there, and pressing the button only reports back to the
 * parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface WalletRealTimeRewardsTooltipBarProps {
  showTooltip: boolean;
  /**
   * Called by the close button. The bar stays until the parent passes a false showTooltip.
   */
  onPress: () => void;
}

/** Explains earned and pending points. */
export function WalletRealTimeRewardsTooltipBar({
  showTooltip,
  onPress,
}: WalletRealTimeRewardsTooltipBarProps) {
  // Nothing is rendered while closed, so the bar takes up no space.
  if (!showTooltip) return null;
  // JSX folds the line breaks of the source into spaces, so the explicit newlines are what puts
  // each term on a line above its text.
  return (
    <View style={styles.bar}>
      <View style={styles.terms}>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          <Text style={styles.term}>EARNED POINTS</Text>
          {'\n'}
          These are Points you have earned toward a $25.00 QUORVEL Rewards Gift Card. Please see the
          QUORVEL Visa Rewards Terms and Conditions for additional details and up-to-date rewards
          information.
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          <Text style={styles.term}>PENDING POINTS</Text>
          {'\n'}
          These are Points you have accrued between statements (Points are not earned until they
          appear on a statement), minus any refunds, credits, adjustments, or disputes. Pending
          Points reflect transactions that are posted to your account. Your credit card account must
          be open in order for Points to be earned on a statement.
        </Text>
      </View>
      <IconButton label="Close" onPress={onPress}>
        <Icons.Close color={Colors.BLACK} />
      </IconButton>
    </View>
  );
}

/**
 * The terms take the width that the button leaves, and the button stays at the top beside long
 * text.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Spacing.X3,
    padding: Spacing.GUTTER,
    backgroundColor: Colors.GRAY_100,
  },
  terms: { flex: 1, gap: Spacing.X3 },
  text: { ...BodyTextStyles.small, color: Colors.BLACK },
  term: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
