import { StyleSheet, Text } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { selectSelectedColorVariantBadge } from '@/features/products/details/variantBadges';
import { selectProductIsComingSoon } from '@/features/products/messages/availability';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { formatProductBadge } from '@/features/products/record/texts';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/** The product's promotion. Without one, the badge of the chosen variant or of the product. */
export function ProductPromoCallout({ product }: { product: ProductDetails }) {
  const isComingSoon = useChosenVariantSelector(selectProductIsComingSoon) !== null;
  const variantBadge = useProductIdSelector(selectSelectedColorVariantBadge);
  const badge = isComingSoon ? 'COMING SOON' : variantBadge || product.productBadge;
  const text = formatProductBadge(product.productPromotions || badge);
  if (!text) return null;
  return (
    <FeatureFlag flagId="productPromoEnabled">
      <Text maxFontSizeMultiplier={1.5} style={badge ? styles.badge : styles.promotion}>
        {text}
      </Text>
    </FeatureFlag>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...HeadingTextStyles.productBadge,
    alignSelf: 'flex-start',
    marginLeft: Spacing.GUTTER,
    paddingHorizontal: Spacing.X2,
    borderLeftColor: Colors.BRAND_PRIMARY,
    borderLeftWidth: 3,
  },
  promotion: {
    ...BodyTextStyles.small,
    marginLeft: Spacing.GUTTER,
    color: Colors.BRAND_PRIMARY,
  },
});
