/*
 * Draws a progress bar with dollar labels below it, each placed by its share of `totalGoal`. The
 * goal and the milestones affect only the labels; the remaining props go to `ProgressBar`, so the
 * caller must base its progress on the same goal.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface ProgressBarWithMilestonesProps extends ComponentProps<typeof ProgressBar> {
  /** In dollars, like the milestones. */
  totalGoal: number;
  /**
   * Values must be unique, since each one is also the React key of its label.
   */
  milestones?: number[];
}

/**
 * Caps both the text and the label's width, so they grow together.
 */
const MAX_FONT_SCALE = 1.5;
const LABEL_WIDTH = 40;
/** The center of a label is this far to the left of its point, in points on the screen. */
const LABEL_OFFSET = 5;

export function ProgressBarWithMilestones({
  totalGoal,
  milestones = [0, 125, 250, 375, 500],
  ...bar
}: ProgressBarWithMilestonesProps) {
  const { width: windowWidth, fontScale } = useWindowDimensions();
  // At a font scale of 2 this is 40 * 1.5 = 60. The margins are then -35 and -25, which cancel the
  // width, so `left` alone places the label: 125 of 500 gives 25%.
  const width = LABEL_WIDTH * Math.min(fontScale, MAX_FONT_SCALE);
  return (
    <View style={[styles.block, { maxWidth: 0.9 * windowWidth }]}>
      <ProgressBar {...bar} />
      <View style={styles.strip}>
        {milestones.map((milestone) => (
          <Text
            key={milestone}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={[
              styles.label,
              {
                left: `${(100 * milestone) / totalGoal}%`,
                width,
                // Without width, so that the labels don't push each other away.
                marginLeft: -width / 2 - LABEL_OFFSET,
                marginRight: -width / 2 + LABEL_OFFSET,
              },
            ]}
          >
            {`$${milestone}`}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'center', width: '100%', marginVertical: Spacing.X3 },
  strip: { flexDirection: 'row', marginHorizontal: 10, marginTop: Spacing.X1 },
  label: { ...BodyTextStyles.extraSmall, color: Colors.GRAY_500, textAlign: 'center' },
});
