/*
 * Shows either an error with a retry or the points of the selected card, and below that the
 * explanation of the terms. The values come from selectors that are given the card id of the
 * wallet, so choosing another card changes them all together. Whether the explanation is open is
 * decided by the parent, which passes the flag and the handler through.
 */
import { StyleSheet, Text, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { StringUtility } from '@/core/text/StringUtility';
import { useWalletCardIdSelector } from '@/features/wallet/card-choice/useWalletCardIdSelector';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import {
  selectAccountEarnedRewardsBalance,
  selectAccountPendingRewardsBalance,
  selectAccountRewardsCheckpoint,
  selectHasMissedRewards,
  selectIsAwaitingRewards,
  selectPointsUntilNextReward,
} from '../selectors';
import { MissedPoints } from './MissedPoints';
import { RealTimeRewardsProgressBar } from './RealTimeRewardsProgressBar';
import { WalletRealTimeRewardsTooltipBar } from './WalletRealTimeRewardsTooltipBar';

interface WalletRealTimeRewardsBarViewProps {
  showTooltipBox: boolean;
  /**
   * Handed on to the button inside the explanation, so it has to lead to a new value of
   * showTooltipBox.
   */
  handleOnPressToggleTooltip: () => void;
}

/** The progress of the selected card's points towards the next reward. */
export const WalletRealTimeRewardsBarView = ({
  showTooltipBox,
  handleOnPressToggleTooltip,
}: WalletRealTimeRewardsBarViewProps) => (
  <>
    {useWalletCardIdSelector(selectHasMissedRewards) ? <MissedPoints /> : <Points />}
    <WalletRealTimeRewardsTooltipBar
      onPress={handleOnPressToggleTooltip}
      showTooltip={showTooltipBox}
    />
  </>
);

/**
 * A component of its own, so that its hooks run only while the points are shown and the parent can
 * switch to the error without breaking the order of hooks.
 */
function Points() {
  const isPending = useWalletCardIdSelector(selectIsAwaitingRewards);
  // At least the points of one reward, even without a balance, so the divisions below can't be by
  // zero.
  const goal = useWalletCardIdSelector(selectAccountRewardsCheckpoint);
  const earned = useWalletCardIdSelector(selectAccountEarnedRewardsBalance);
  const pending = useWalletCardIdSelector(selectAccountPendingRewardsBalance);
  const missing = useWalletCardIdSelector(selectPointsUntilNextReward);
  // The keys are the visible titles and are drawn in this order. With 3000 earned and 750 pending
  // points the goal is 5000, the bar gets 0.6 and 0.15, and the last figure is 1250, the points
  // still missing and not the goal.
  const figures = { Earned: earned, Pending: pending, 'Next Reward': missing };
  return (
    <View style={styles.points}>
      <RealTimeRewardsProgressBar
        earnedPoints={earned / goal}
        isPending={isPending}
        pendingPoints={pending / goal}
        rewardsBarGoal={goal}
        size={50}
      />
      <View style={styles.figures}>
        {Object.entries(figures).map(([title, points]) => (
          <View key={title} style={styles.figure}>
            <Text maxFontSizeMultiplier={1.5} style={styles.title}>
              {title}
            </Text>
            <Text maxFontSizeMultiplier={1.5} style={HeadingTextStyles.title3}>
              {isPending ? UIMessages.LOADING_TEXT : StringUtility.integerToString(points)}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  points: { gap: Spacing.X3, padding: Spacing.GUTTER, paddingTop: 0 },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  title: { ...BodyTextStyles.small, textAlign: 'center' },
});
