/*
 * Draws a row with the average rating, its stars and the review count of the product in context,
 * and opens the reviews page on a tap. The figures come from the product details, while the name
 * sent with the event comes from a second selector. The rating and count strings are built once
 * and used for both the drawn text and the accessibility value, so the two cannot differ.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ExploreStackScreens } from '@/core/routes';
import { countOf } from '@/core/text/countOf';
import {
  selectProductDetails,
  selectProductReviewPreviewRowInfo,
} from '@/features/products/details/selectors';
import { ProductDetailsDivider } from '@/features/products/ProductDetailsDivider';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { viewProductReviewsEvent } from '@/features/reviews/events';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { StarRatingPDP } from './StarRatingPDP';

/** The product's average rating, with a link to its reviews. */
export function ReviewPreviewRow() {
  const navigation = useNavigation();
  const productId = use(ProductIdContext);
  const product = useProductIdSelector(selectProductDetails);
  const info = useProductIdSelector(selectProductReviewPreviewRowInfo);
  // Events have no such row, and neither has a product whose details are not in the store. A
  // product with zero reviews does keep its row.
  if (!product || product.isEvent) return null;
  const { averageRating, reviewCount } = product;
  // The average is not rounded here: 4.5 gives `4.5/5`.
  const rating = `${averageRating}/5`;
  const count = countOf(reviewCount, 'review');

  function openReviews() {
    // The row can be tapped while `info` is absent, and the event then carries `error` in place of
    // the name. The page still opens, since it needs only the id.
    viewProductReviewsEvent(info?.productName ?? 'error');
    navigation.navigate(ExploreStackScreens.REVIEWS, { productId });
  }
  return (
    <>
      <ProductDetailsDivider />
      <Tappable
        accessibilityLabel="product reviews"
        accessibilityRole="button"
        aria-valuetext={`${rating}, ${count}`}
        onPress={openReviews}
        style={styles.row}
      >
        <View style={styles.rating}>
          <StarRatingPDP label={rating} rating={averageRating} variant="medium" />
          <Icons.Chevron color={Colors.BLACK} direction="right" />
        </View>
        <Text maxFontSizeMultiplier={2} style={styles.count}>
          {count}
        </Text>
      </Tappable>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: Spacing.X1,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X8,
    backgroundColor: Colors.WHITE,
  },
  rating: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { ...BodyTextStyles.medium, color: Colors.GRAY_500 },
});
