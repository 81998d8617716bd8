/*
 * Draws a titled block of comment cards for the product in context. It reads the comments and the
 * review count from the store, and a single review is enough to hide the block.
 */
import { StyleSheet, Text, View } from 'react-native';
import { selectProductDetails } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { selectComments } from '@/features/reviews/comments/slice';
import { PageDivider } from '@/ui/headers/PageDivider';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** Short comments, shown for products without reviews. */
export function ProductComments() {
  const comments = useProductIdSelector(selectComments);
  // Details that are not in the store yet count as zero reviews, so comments that arrive first are
  // shown, and they disappear if the details then report a review.
  const reviewCount = useProductIdSelector(selectProductDetails)?.reviewCount ?? 0;
  // This return has to stay below both selectors, since hooks must run in the same order on every
  // render. Without comments the title is left out as well.
  if (comments.length === 0 || reviewCount > 0) return null;
  return (
    <View>
      <PageDivider title="What people are saying" />
      <View style={styles.comments}>
        {comments.map(({ id, text, nickName }) => (
          <View key={id} style={styles.comment}>
            <Text maxFontSizeMultiplier={1.5} style={styles.text}>
              {`“${text}”`}
            </Text>
            <Text maxFontSizeMultiplier={1.5} style={styles.name}>
              {nickName}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  comments: { gap: Spacing.X4, padding: Spacing.GUTTER },
  comment: {
    alignItems: 'center',
    gap: Spacing.X2,
    padding: Spacing.GUTTER_TEXT,
    backgroundColor: Colors.NEUTRAL_LIGHT,
  },
  text: {
    ...BodyTextStyles.medium,
    lineHeight: 20,
    color: Colors.TEXT_SUBTLE,
    textAlign: 'center',
  },
  name: {
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.NEUTRAL_DARK,
  },
});
