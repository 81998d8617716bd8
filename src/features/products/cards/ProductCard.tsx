import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { StarRating } from '@/ui/controls/StarRating';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { AlgoliaPriceSummary } from '../prices/AlgoliaPriceSummary';
import { PriceSummaryStyles } from '../prices/priceTheme';
import { spokenPrice } from '../prices/spokenPrice';
import { PlpProductBadge } from './PlpProductBadge';
import { ProductCardVariantThumbnails } from './ProductCardVariantThumbnails';
import { ProductPicture } from './ProductPicture';

interface ProductCardProps {
  item: ProductCardRecord;
  onPress: () => void;
  showsPromotion?: boolean;
  /** Stands in for the price: a notice, or null for nothing at all. */
  price?: ReactNode;
  hasStars?: boolean;
  /** Only the picture and its badge. */
  minimalDisplay?: boolean;
}

/** One product among others. It fills the width that it is given. */
export function ProductCard({ item, onPress, minimalDisplay, ...texts }: ProductCardProps) {
  return (
    <Tappable
      accessibilityLabel={item.title}
      accessibilityRole={IMAGE_BUTTON}
      aria-valuetext={
        minimalDisplay || texts.price !== undefined ? undefined : spokenPrice(item.priceInfo)
      }
      onPress={onPress}
      style={styles.card}
    >
      <View>
        <PlpProductBadge productBadge={item.productBadge} />
        <ProductPicture source={item.image} style={styles.image} />
      </View>
      {!minimalDisplay && <ProductCardTexts item={item} {...texts} />}
    </Tappable>
  );
}

function ProductCardTexts({
  item,
  showsPromotion = true,
  hasStars = !item.isEvent,
  price = (
    <AlgoliaPriceSummary
      isEvent={item.isEvent}
      priceInfo={item.priceInfo}
      theme={PriceSummaryStyles.CARD}
    />
  ),
}: Omit<ProductCardProps, 'onPress' | 'minimalDisplay'>) {
  return (
    <>
      <View style={styles.swatches}>
        <ProductCardVariantThumbnails hasSwatches={item.hasSwatches} swatches={item.swatches} />
      </View>
      {showsPromotion && !!item.productPromotions && (
        <ProductCardNotice text={item.productPromotions} />
      )}
      <Text maxFontSizeMultiplier={1.5} numberOfLines={3} style={styles.title}>
        {item.title}
      </Text>
      <View style={styles.bottom}>
        {price}
        {hasStars && (
          <StarRating label={`(${item.reviewCount})`} rating={item.rating} variant="small" />
        )}
      </View>
    </>
  );
}

/** One line that catches the eye. */
export const ProductCardNotice = ({ text }: { text: string }) => (
  <Text maxFontSizeMultiplier={1.5} numberOfLines={1} style={styles.notice}>
    {text}
  </Text>
);

const title = { ...BodyTextStyles.small, color: Colors.TEXT };

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  image: { width: '100%', aspectRatio: 1 },
  swatches: { height: 28, justifyContent: 'center' },
  notice: { ...title, color: Colors.BRAND_PRIMARY, fontWeight: '500' },
  title,
  // Prices of neighbours stand on one line, however long their titles are.
  bottom: { marginTop: 'auto', paddingTop: Spacing.X1, gap: 2 },
});
