/*
 * Shows an average rating as stars with a label, and the number of reviews below it. Only the
 * label is rounded: 4.26 reads as "4.3 / 5.0", while the stars get 4.26. Without reviews the count
 * is left out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { countOf } from '@/core/text/countOf';
import { StarRating } from '@/ui/controls/StarRating';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';

interface StarRatingSummaryProps {
  rating: number;
  reviewCount: number;
}

export const StarRatingSummary = ({ rating, reviewCount }: StarRatingSummaryProps) => (
  <View style={styles.summary}>
    <StarRating label={`${rating.toFixed(1)} / 5.0`} labelSize={17} rating={rating} />
    {reviewCount > 0 && (
      <Text maxFontSizeMultiplier={1.5} style={styles.count}>
        {countOf(reviewCount, 'review')}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  summary: { alignItems: 'center', gap: 10 },
  count: { ...BodyTextStyles.medium, color: Colors.NEUTRAL_DARK },
});
