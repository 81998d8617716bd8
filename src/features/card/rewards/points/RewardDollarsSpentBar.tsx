/*
 * Shows this year's spending as an amount and as a bar that fills up towards the premium card.
 * Customers who have that card see just the goal at the end of the bar, and others see a sentence
 * on how to earn it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { selectHasQuorvelPremiereVisa } from '@/api/account/selectors';
import { UIMessages } from '@/core/constants/messages';
import { useToday } from '@/core/dates/useToday';
import { useAppSelector } from '@/core/store/hooks';
import { useWalletCardIdSelector } from '@/features/wallet/card-choice/useWalletCardIdSelector';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import {
  selectRewardsYearToDateSpendAsNumber,
  selectRewardsYearToDateSpendAsString,
} from '../selectors';

/** The spending per calendar year, in dollars, that qualifies for the premium card. */
const PREMIUM_SPEND = 25_000;

/**
 * `isPending` replaces only the amount with the loading text. The bar is drawn from `spent` in
 * either case.
 */
export function RewardDollarsSpentBar({ isPending }: { isPending: boolean }) {
  // The bar needs a number and the line above it a formatted text, hence two selectors. Spending
  // of 10,000 fills 10,000 / 25,000 = 0.4 of the bar. The goal is also written out in both texts
  // below, so they have to change together with `PREMIUM_SPEND`.
  const spent = useWalletCardIdSelector(selectRewardsYearToDateSpendAsNumber);
  const spentText = useWalletCardIdSelector(selectRewardsYearToDateSpendAsString);
  const year = useToday().getFullYear();
  const isPremium = useAppSelector(selectHasQuorvelPremiereVisa);
  return (
    <View style={styles.bar}>
      <View style={styles.line}>
        <Text maxFontSizeMultiplier={1.25} style={styles.amount}>
          {isPending ? UIMessages.LOADING_TEXT : spentText}{' '}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.label}>
          spent this year
        </Text>
      </View>
      <ProgressBar
        barColor={Colors.GRAY_700}
        borderRadius={30}
        progressAsDecimal={spent / PREMIUM_SPEND}
      />
      {isPremium ? (
        <Text maxFontSizeMultiplier={1.5} style={[styles.goal, styles.atEnd]}>
          $25,000
        </Text>
      ) : (
        <Text maxFontSizeMultiplier={1.5} style={styles.goal}>
          Spend $25,000 in {year} to earn <Text style={styles.tier}>Premiere status</Text>
        </Text>
      )}
    </View>
  );
}

/**
 * `tier` sets just a colour, because a nested `Text` inherits its font from the `goal` around it.
 */
const styles = StyleSheet.create({
  bar: { gap: Spacing.X2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  amount: { ...HeadingTextStyles.title1, color: Colors.GRAY_700 },
  label: { ...HeadingTextStyles.title6, fontSize: 18, color: Colors.GRAY_700 },
  goal: { ...BodyTextStyles.extraSmall, color: Colors.GRAY_700 },
  atEnd: { textAlign: 'right' },
  tier: { color: Colors.BRAND_PRIMARY },
});
