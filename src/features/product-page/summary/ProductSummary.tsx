/*
 * Draws the bar that slides in at the bottom edge once the caller asks for it, with a picture, the
 * name and the price. `useSlide` turns the caller's wish into a position and tells whether the bar
 * must be drawn at all. The picture depends on the product: the chosen design for a gift card,
 * otherwise the first carousel image.
 */
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { selectCarouselImages } from '@/features/products/details/carouselImages';
import { selectGiftCardDesignUrl } from '@/features/products/details/giftCardDesign';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { selectIsRestrictedProductOnPDP } from '@/features/products/details/restriction';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { useGiftCardValue } from '@/features/variants/fulfillment/buying/GiftCardValueContext';
import { OfferPrice } from '@/features/variants/fulfillment/OfferPrice';
import { Pressable } from '@/platform/Pressable';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { PRODUCT_SUMMARY_HEIGHT } from './summaryBar';
import { useSlide } from './useSlide';

interface ProductSummaryProps {
  product: ProductDetails;
  /**
   * Turning this off starts the slide down; the bar remains drawn until that animation has ended.
   */
  shouldShow: boolean;
  onPressScrollToTop: () => void;
}

/** A bar at the bottom edge with the product's name and price. Pressing it scrolls to the top. */
export function ProductSummary({ product, shouldShow, onPressScrollToTop }: ProductSummaryProps) {
  const isRestricted = useProductIdSelector(selectIsRestrictedProductOnPDP);
  // The slide distance equals the bar's maximum height, so at its lowest point the whole bar lies
  // below its final place. Change both together, or a taller bar would peek out before it rises.
  const { translateY, isDrawn } = useSlide(shouldShow, PRODUCT_SUMMARY_HEIGHT);
  // A restricted product gets no bar, wherever the page is scrolled.
  if (!isDrawn || isRestricted) return null;
  return (
    <Animated.View style={[styles.bar, { transform: [{ translateY }] }]}>
      <Pressable
        accessibilityLabel="Scroll to top"
        accessibilityRole="button"
        onPress={onPressScrollToTop}
        style={styles.content}
      >
        <SummaryPicture product={product} />
        <View style={styles.texts}>
          <Text maxFontSizeMultiplier={1.25} numberOfLines={2} style={styles.name}>
            {product.name}
          </Text>
          <OfferPrice product={product} />
        </View>
        <Icons.Chevrons color={Colors.BRAND_PRIMARY} size={25} />
      </Pressable>
    </Animated.View>
  );
}

function SummaryPicture({ product }: { product: ProductDetails }) {
  // The design is chosen elsewhere on the page and arrives through the gift card context, so the
  // picture follows the customer's choice.
  const { giftCardDesignId } = useGiftCardValue();
  const designUrl = useParametricSelector(selectGiftCardDesignUrl, giftCardDesignId);
  // Without carousel images `picture` is undefined, and the component then draws nothing.
  const [picture] = useProductIdSelector(selectCarouselImages);
  if (product.isGiftCard) {
    return <AspectRatioImage aspectRatio={1.62} imageUrl={designUrl} style={styles.picture} />;
  }
  return picture && <AspectRatioImage imageUrl={picture.uri} style={styles.picture} />;
}

/**
 * The bar is positioned absolutely and takes no room in the layout. `ProductDetailsFooter`
 * reserves the same height at the end of the page, so that the last block can be scrolled clear of
 * it.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    maxHeight: PRODUCT_SUMMARY_HEIGHT,
    borderWidth: 1,
    borderColor: Colors.NEUTRAL,
    backgroundColor: Colors.WHITE,
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    paddingLeft: Spacing.GUTTER,
    paddingRight: 25,
    paddingVertical: Spacing.X2,
  },
  picture: { width: 76 },
  texts: { flex: 1 },
  name: { ...BodyTextStyles.small, color: Colors.TEXT },
});
