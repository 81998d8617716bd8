/*
 * Draws the rating breakdown as three columns for labels, bars and counts, each mapped from the
 * same rows in the same order. The lines match across the columns because they all get their
 * height from `ReviewBreakdownChartLine`. The whole chart is one button, with a single label that
 * reads out the counts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { Tappable } from '@/ui/buttons/Tappable';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectReviewsBreakdown } from '../selectors';

/**
 * The number of reviews for each rating. It is built from columns, so that all bars are aligned.
 */
export function ReviewBreakdownChart({ onPress }: { onPress: () => void }) {
  const rows = useProductIdSelector(selectReviewsBreakdown);
  // A count of null is read out as 0, although its line in the counts column stays blank. An
  // example is "5 Star: 5, 4 Star: 3, 3 Star: 0".
  const counts = rows.map(({ label, count }) => `${label}: ${count ?? 0}`);
  return (
    <Tappable
      accessibilityLabel={`Filter reviews by stars. ${counts.join(', ')}`}
      accessibilityRole="button"
      onPress={onPress}
      style={styles.chart}
    >
      <View>
        {rows.map(({ key, label }) => (
          <ReviewBreakdownChartLine key={key}>{label}</ReviewBreakdownChartLine>
        ))}
      </View>
      <View style={styles.bars}>
        {rows.map(({ key, width }) => (
          <ReviewBreakdownChartLine key={key}>
            <View style={styles.track}>
              <View style={[styles.fill, { width }]} />
            </View>
          </ReviewBreakdownChartLine>
        ))}
      </View>
      <View style={styles.counts}>
        {rows.map(({ key, count }) => (
          <ReviewBreakdownChartLine key={key}>{count}</ReviewBreakdownChartLine>
        ))}
      </View>
    </Tappable>
  );
}

/**
 * The font scale above which the lines grow from 20 to 24. At exactly 1.3 they are still 20.
 */
const LARGE_TEXT = 1.3;

/** A text or a bar, with the same height as the others in its row. */
function ReviewBreakdownChartLine({ children }: { children: ReactNode }) {
  // Depends on nothing but the font scale, so lines in different columns agree, even if one of
  // them is empty.
  const height = useWindowDimensions().fontScale > LARGE_TEXT ? 24 : 20;
  // `typeof null` is 'object', so a count of null takes the first branch and leaves an empty line
  // of full height. Strings and numbers need a `Text`, since React Native can't show them directly
  // in a `View`.
  return (
    <View style={[styles.line, { height }]}>
      {typeof children === 'object' ? (
        children
      ) : (
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {children}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', gap: Spacing.X3 },
  bars: { flex: 1 },
  counts: { alignItems: 'flex-end' },
  line: { justifyContent: 'center' },
  text: { ...BodyTextStyles.small, lineHeight: undefined, color: Colors.GRAY_700 },
  track: { height: 4, backgroundColor: Colors.NEUTRAL },
  fill: { height: 4, backgroundColor: Colors.BRAND_PRIMARY },
});
