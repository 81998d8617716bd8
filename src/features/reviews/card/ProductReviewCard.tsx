/*
 * Lays out one review from top to bottom: stars, title, text, thumbnails, reviewer, votes and
 * syndication. It only arranges the parts; those that need more than a single field receive the
 * whole review and choose what they use.
 */
import { StyleSheet, Text, View } from 'react-native';
import { StarRating } from '@/ui/controls/StarRating';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import type { ReviewModel } from '../models';
import { Reviewer } from './Reviewer';
import { ReviewThumbnails } from './ReviewThumbnails';
import { SyndicationTag } from './SyndicationTag';
import { ThumbsRatingComponent } from './ThumbsRatingComponent';

export function ProductReviewCard({ review }: { review: ReviewModel }) {
  // Title and text may be empty. The `!!` below turns that into false; otherwise the empty string
  // itself would become a child of the `View`, where React Native accepts no bare text.
  const { rating, title, text, syndication } = review;
  return (
    <View style={styles.card}>
      <StarRating rating={rating} />
      {!!title && (
        <Text maxFontSizeMultiplier={1.5} style={styles.title}>
          {title}
        </Text>
      )}
      {!!text && (
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {text}
        </Text>
      )}
      <ReviewThumbnails review={review} />
      <Reviewer review={review} />
      <ThumbsRatingComponent review={review} />
      <SyndicationTag syndication={syndication} />
    </View>
  );
}

/**
 * The more specific `paddingVertical` overrides `padding` at the top and bottom, whatever their
 * order.
 */
const styles = StyleSheet.create({
  card: { gap: Spacing.X4, padding: Spacing.GUTTER, paddingVertical: Spacing.X6 },
  title: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT },
});
