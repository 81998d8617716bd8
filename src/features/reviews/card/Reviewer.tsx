/*
 * Draws the byline of a review card, with the nickname on one side and up to two dated lines on
 * the other. The purchase date is used twice: it brings both the verified tag below the name and
 * the "Purchased" line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getFormattedDate } from '@/core/dates/format';
import { VerifiedTag } from '@/ui/text/VerifiedTag';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { ReviewModel } from '../models';

/**
 * Both dates share this pattern, so a review dated 2024-04-01 reads "Reviewed Apr 1, 2024".
 */
const DAY = 'MMM D, YYYY';

/** The author and the date of a review. */
export function Reviewer({ review }: { review: ReviewModel }) {
  const { nickName, purchaseDate, reviewedDate } = review;
  return (
    <View style={styles.row}>
      <View style={styles.name}>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {nickName}
        </Text>
        {purchaseDate && <VerifiedTag />}
      </View>
      <View style={styles.dates}>
        {purchaseDate && (
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {`Purchased ${getFormattedDate(purchaseDate, DAY)}`}
          </Text>
        )}
        {reviewedDate && (
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {`Reviewed ${getFormattedDate(reviewedDate, DAY)}`}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * If a long nickname makes the row wrap, the automatic left margin still pushes the dates to the
 * right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: Spacing.X2 },
  name: { flexShrink: 1, gap: Spacing.X1 },
  dates: { alignItems: 'flex-end', marginLeft: 'auto' },
  text: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
});
