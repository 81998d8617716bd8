/*
 * Shows the gift card balance of one registry, its progress toward `GOAL` and an explanation that
 * can be unfolded. The amounts come from the store through `selectValidRegistryDetails`; the only
 * local state is whether the explanation is open. `GOAL` sets the bar's fraction, the scale of the
 * milestones and the amount named in the explanation, so a change to it reaches all three.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SITE_NAME } from '@/core/config/environment';
import { formatOnPhone } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import { useParametricSelector } from '@/core/store/hooks';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { selectValidRegistryDetails } from '../details/selectors';
import { ProgressBarWithMilestones } from './ProgressBarWithMilestones';

/** In dollars. */
const GOAL = 500;

/** The gift card that the owner earns when guests buy gifts, and how far it has grown. */
export function RegistryGiftTrackerScreen({ registryId }: { registryId: string }) {
  // Supplies both the promotion's figures and the event date shown as the day the card becomes
  // available.
  const details = useParametricSelector(selectValidRegistryDetails, registryId);
  // A registry without a promotion shows a zero balance and 0%. The defaults also cover a
  // promotion that lacks one of the values. With a progress of 125 the bar gets 125 / 500 = 0.25,
  // which matches the 25% position of the $125 milestone.
  const { currentProgress = 0, accrualPercent = 0 } = details.promotion ?? {};
  // Starts folded. `aria-expanded` reports this state to screen readers, because the link's text
  // is "View Details" in both states.
  const [isUnfolded, setIsUnfolded] = useState(false);
  // If the formatter gives no text for the event date, the line reads "Available: TBD".
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.page}>
      <View style={styles.panel}>
        <View style={styles.row}>
          <Heading style={styles.heading}>Registry Gift Card</Heading>
          <Text maxFontSizeMultiplier={1.5} style={styles.amount}>
            {FormatUtility.toCurrency(currentProgress)}
          </Text>
        </View>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {`${accrualPercent}% of purchases added to your gift card`}
        </Text>
        <ProgressBarWithMilestones
          borderRadius={10}
          progressAsDecimal={currentProgress / GOAL}
          size={10}
          totalGoal={GOAL}
        />
        <View style={styles.row}>
          <Tappable
            accessibilityRole="button"
            aria-expanded={isUnfolded}
            hitSlop={ICON_HIT_SLOP}
            onPress={() => setIsUnfolded(!isUnfolded)}
            style={styles.more}
          >
            <Text maxFontSizeMultiplier={1.5} style={styles.text}>
              View Details
            </Text>
            <Icons.Info color={Colors.GRAY_900} size={16} />
          </Tappable>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {`Available: ${formatOnPhone(details.eventDate, 'M/D/YY') || 'TBD'}`}
          </Text>
        </View>
        {isUnfolded && <Explanation />}
      </View>
    </ScrollView>
  );
}

/**
 * Shown in this order, each with a bullet. The text is also the React key, so no two steps may be
 * the same.
 */
const STEPS = [
  'Build your registry with items you love',
  'Share your link with friends and family',
  'Watch your gift card balance grow',
  'After your big day, look for an email to claim your gift card',
];

/**
 * Mounted only while the details are unfolded. It takes no props: its texts are fixed apart from
 * `GOAL` and `SITE_NAME`, so they don't depend on the registry's own figures.
 */
const Explanation = () => (
  <View style={styles.explanation}>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {`Earn up to $${GOAL} back on a QUORVEL e-gift card when guests purchase items from your myQUORVEL registry on ${SITE_NAME}!*`}
    </Text>
    {STEPS.map((step) => (
      <Text key={step} maxFontSizeMultiplier={1.5} style={styles.text}>
        {`• ${step}`}
      </Text>
    ))}
    <Text maxFontSizeMultiplier={1.5} style={styles.footnote}>
      *5% of online registry purchases to gift card. Click here for full terms on earning and
      redeeming your gift card.
    </Text>
  </View>
);

/**
 * `row` serves both the heading with its amount and the details link with its date. `flexWrap`
 * moves the second item to a new line when the two don't fit side by side, as can happen with
 * large text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.GRAY_100 },
  content: { padding: Spacing.GUTTER },
  panel: {
    gap: Spacing.X2,
    padding: Spacing.X4,
    borderRadius: 8,
    backgroundColor: Colors.WHITE,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.X3,
  },
  heading: { ...HeadingTextStyles.title4, color: Colors.TEXT },
  amount: { ...HeadingTextStyles.title4, color: Colors.GREEN },
  text: { ...BodyTextStyles.small, color: Colors.TEXT },
  more: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  explanation: {
    gap: Spacing.X2,
    marginTop: Spacing.X2,
    paddingTop: Spacing.X4,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_300,
  },
  footnote: { ...BodyTextStyles.extraSmall, color: Colors.GRAY_700 },
});
