/*
 * Draws a row with a product's first carousel picture beside its name, average rating and number
 * of reviews. Both the product details and the picture are looked up in the store by the id that
 * the caller passes. Nothing is drawn while the store has no details for that id, whereas a
 * missing picture leaves the texts in place.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useParametricSelector, useSelectorFactory } from '@/core/store/hooks';
import { selectCarouselImages } from '@/features/products/details/carouselImages';
import { createSelectProductDetails } from '@/features/products/details/selectors';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { StarRating } from '@/ui/controls/StarRating';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** The product that the question is about. */
export function ProductSummaryBlock({ productId }: { productId: string }) {
  // The picture takes a quarter of the window, so a window 400 wide gives it 100. The hook keeps
  // that share right when the window is resized or rotated.
  const { width } = useWindowDimensions();
  const product = useSelectorFactory(createSelectProductDetails, productId);
  // The list may be empty, which leaves `picture` undefined, hence the optional access to its
  // `uri` below.
  const [picture] = useParametricSelector(selectCarouselImages, productId);
  // This return has to stay below the hooks, because React needs the same hooks to run on every
  // render.
  if (!product) return null;
  const { averageRating, name, reviewCount } = product;
  return (
    <View style={styles.row}>
      <AspectRatioImage imageUrl={picture?.uri} style={{ width: width / 4 }} />
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} style={styles.name}>
          {name}
        </Text>
        <View style={styles.rating}>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {`${averageRating}/5`}
          </Text>
          <StarRating rating={averageRating} variant="medium" />
        </View>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {`${reviewCount} Reviews`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X4 },
  texts: { flex: 1, gap: Spacing.X1 },
  name: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  rating: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.X2 },
  text: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
