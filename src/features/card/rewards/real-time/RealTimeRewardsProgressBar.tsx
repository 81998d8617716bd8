/*
 * Draws the bar in two passes: the first layout reports the width of the track, and only then are
 * the layers drawn, each shifted sideways by its own animated offset. The hatched layer stands for
 * earned and pending points together, and the solid one is painted over it, so the hatching shows
 * just where pending points go beyond the earned ones. Marks for the rewards before the goal lie
 * on top, with a small card below each.
 */
import { useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { StringUtility } from '@/core/text/StringUtility';
import { useFilling } from '@/ui/controls/useFilling';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';
import { TOTAL_POINTS_FOR_REWARD } from '../../accounts/selectors';
import { DiagonalHatch } from './DiagonalHatch';
import { rewardsBefore } from './rewardsBefore';

interface RealTimeRewardsProgressBarProps {
  /** As a fraction of the goal, like `pendingPoints`. */
  earnedPoints: number;
  /**
   * May be negative, for instance when refunds outweigh purchases.
   */
  pendingPoints: number;
  /** The number of points at the end of the bar. */
  rewardsBarGoal?: number;
  /**
   * Replaces only the number at the end of the bar with the loading text.
   */
  isPending: boolean;
  size?: number;
}

/** A bar that is filled for earned points and hatched for pending ones. */
export function RealTimeRewardsProgressBar({
  earnedPoints,
  pendingPoints,
  rewardsBarGoal = TOTAL_POINTS_FOR_REWARD,
  isPending,
  size = 14,
}: RealTimeRewardsProgressBarProps) {
  // Stays 0 until onLayout has run, which keeps the layers from being drawn without a known width.
  const [width, setWidth] = useState(0);
  const earnedX = useFilling(earnedPoints, width);
  // The sum is needed because this layer starts at the same edge as the earned one. With 3000
  // earned and 750 pending points of 5000, the shares are 0.6 and 0.75.
  const pendingX = useFilling(earnedPoints + pendingPoints, width);
  // A goal of 5000 gives one mark at 50%. The strings also serve as keys, which works because the
  // positions differ.
  const marks = rewardsBefore(rewardsBarGoal).map((share) => `${100 * share}%` as const);
  return (
    <View aria-hidden>
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.track, { height: size, borderRadius: size / 2 }]}
      >
        {width > 0 && (
          <>
            <Animated.View
              style={[styles.layer, styles.pending, { transform: [{ translateX: pendingX }] }]}
            >
              <DiagonalHatch height={size} width={width} />
            </Animated.View>
            <Animated.View
              style={[styles.layer, styles.earned, { transform: [{ translateX: earnedX }] }]}
            />
          </>
        )}
        {marks.map((left) => (
          <View key={left} style={[styles.tick, { left }]} />
        ))}
      </View>
      <View style={styles.marks}>
        {marks.map((left) => (
          <View key={left} style={[styles.card, { left }]}>
            <Icons.RewardsCard size={CARD_SIZE} />
          </View>
        ))}
        <Text maxFontSizeMultiplier={1.25} style={styles.goal}>
          {isPending ? UIMessages.LOADING_TEXT : StringUtility.integerToString(rewardsBarGoal)}
        </Text>
      </View>
    </View>
  );
}

/**
 * Half of this is the negative margin that centres a card on its mark.
 */
const CARD_SIZE = 32;
/**
 * Also the minimum height of the row, since absolutely positioned cards add no height of their
 * own.
 */
const CARD_HEIGHT = 20;

const styles = StyleSheet.create({
  track: { backgroundColor: Colors.GRAY_100, overflow: 'hidden' },
  layer: StyleSheet.absoluteFill,
  pending: { backgroundColor: Colors.BRAND_PRIMARY_LIGHT },
  earned: { backgroundColor: Colors.BRAND_PRIMARY },
  tick: { position: 'absolute', bottom: 0, width: 2, height: 8, backgroundColor: Colors.GRAY_700 },
  marks: { minHeight: CARD_HEIGHT, marginTop: 3 },
  card: {
    position: 'absolute',
    justifyContent: 'center',
    height: CARD_HEIGHT,
    marginLeft: -CARD_SIZE / 2,
    borderRadius: 2,
    backgroundColor: Colors.WHITE,
    elevation: 2,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.3,
    shadowRadius: 2,
  },
  // Small enough to fit beside the last card.
  goal: { ...BodyTextStyles.extraSmall, fontSize: 12, textAlign: 'right' },
});
