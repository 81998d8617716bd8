/*
 * Shows how many points are missing until the next reward, with the year's spending in
 * `RewardDollarsSpentBar` below. The figures are read through `useWalletCardIdSelector`, so they
 * belong to the wallet's card and not to the customer as a whole. Nothing is rendered if the card
 * isn't linked, the wallet is locked, the balance is zero or rewards were missed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { UIMessages } from '@/core/constants/messages';
import { useAppSelector } from '@/core/store/hooks';
import { useWalletCardIdSelector } from '@/features/wallet/card-choice/useWalletCardIdSelector';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { Icons } from '@/ui/icons/Icons';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import { selectAccountAvailableRewardsPoints } from '../../accounts/selectors';
import {
  selectHasMissedRewards,
  selectIsAwaitingRewards,
  selectPointsUntilNextReward,
} from '../selectors';
import { RewardDollarsSpentBar } from './RewardDollarsSpentBar';

/** Shows the points until the next reward, and the spending this year. */
export function WalletRewardsPointsCycle() {
  const isLinked = useAppSelector(selectHasLinkedAccount);
  const isLocked = useWalletIsLocked();
  // Only a balance of exactly 0 hides the section. Any other value passes, even undefined.
  const hasPoints = useWalletCardIdSelector(selectAccountAvailableRewardsPoints) !== 0;
  const hasMissed = useWalletCardIdSelector(selectHasMissedRewards);
  // Also goes to the bar below, so the points and the amount spent show the loading text at the
  // same time.
  const isPending = useWalletCardIdSelector(selectIsAwaitingRewards);
  // Used only when nothing is pending: a value of 700 reads 'You are 700 points away from your
  // next Reward'.
  const missing = useWalletCardIdSelector(selectPointsUntilNextReward);
  // Has to stay below all the hooks, because React needs the same hooks in the same order on each
  // render, including those that show nothing.
  if (!isLinked || isLocked || !hasPoints || hasMissed) return null;
  return (
    <>
      <View style={styles.section}>
        <Heading style={styles.title}>Latest Points Activity</Heading>
        <View style={styles.box}>
          <View style={styles.badge}>
            <Icons.Star color={Colors.WHITE} size={20} />
          </View>
          <Text maxFontSizeMultiplier={1.5} style={styles.sentence}>
            You are{' '}
            <Text style={styles.points}>
              {isPending ? `${UIMessages.LOADING_TEXT} ` : `${missing} points `}
            </Text>
            away from your next Reward. Earn $25 for every 2500 points.
          </Text>
        </View>
        <RewardDollarsSpentBar isPending={isPending} />
      </View>
      <Text maxFontSizeMultiplier={1.5} style={styles.note}>
        Points and Rewards update after each billing cycle.
      </Text>
    </>
  );
}

/**
 * The badge is a circle because its radius of 17 is half its size of 34. In the sentence, `flex:
 * 1` gives the text the rest of the row, so that it wraps beside the badge.
 */
const styles = StyleSheet.create({
  section: {
    gap: Spacing.X4,
    marginTop: Spacing.GUTTER,
    padding: Spacing.GUTTER,
    backgroundColor: Colors.WHITE,
  },
  title: { ...HeadingTextStyles.title6, color: Colors.GRAY_900 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    padding: Spacing.X3,
    borderRadius: 8,
    backgroundColor: Colors.GRAY_50,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 34,
    height: 34,
    borderRadius: 17,
    backgroundColor: Colors.GRAY_700,
  },
  sentence: {
    ...BodyTextStyles.small,
    flex: 1,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    color: Colors.GRAY_900,
  },
  points: { color: Colors.BRAND_PRIMARY_DARK },
  note: { ...BodyTextStyles.extraSmall, margin: Spacing.GUTTER, color: Colors.GRAY_500 },
});
