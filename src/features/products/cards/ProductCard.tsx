import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Picture } from '@/platform/Picture';
import { Tappable } from '@/ui/buttons/Tappable';
import { StarRating } from '@/ui/controls/StarRating';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { AlgoliaPriceSummary } from '../prices/AlgoliaPriceSummary';
import { PriceSummaryStyles } from '../prices/priceTheme';
import { spokenPrice } from '../prices/spokenPrice';
import { PlpProductBadge } from './PlpProductBadge';
import { ProductCardVariantThumbnails } from './ProductCardVariantThumbnails';

interface ProductCardProps {
  item: ProductCardRecord;
  onPress: () => void;
  showsPromotion?: boolean;
  /** Shown instead of the price; null hides it. */
  price?: ReactNode;
  hasStars?: boolean;
  /** Whether to show only the picture and its badge. */
  minimalDisplay?: boolean;
}

/** A product in a list or grid. It fills the available width. */
export function ProductCard({ item, onPress, minimalDisplay, ...texts }: ProductCardProps) {
  return (
    <Tappable
      accessibilityLabel={item.title}
      accessibilityRole={IMAGE_BUTTON}
      aria-valuetext={minimalDisplay || texts.price !== undefined ? undefined : spokenPrice(item)}
      onPress={onPress}
      style={styles.card}
    >
      <View>
        <PlpProductBadge productBadge={item.productBadge} />
        <Picture source={item.image} style={styles.image} />
      </View>
      {!minimalDisplay && <ProductCardTexts item={item} {...texts} />}
    </Tappable>
  );
}

function ProductCardTexts({
  item,
  showsPromotion = true,
  hasStars,
  price,
}: Omit<ProductCardProps, 'onPress' | 'minimalDisplay'>) {
  const lines = useLineLimit(3);
  return (
    <>
      <View style={styles.swatches}>
        <ProductCardVariantThumbnails hasSwatches={item.hasSwatches} swatches={item.swatches} />
      </View>
      {showsPromotion && !!item.productPromotions && (
        <ProductCardNotice text={item.productPromotions} />
      )}
      <Text maxFontSizeMultiplier={1.5} numberOfLines={lines} style={styles.title}>
        {item.title}
      </Text>
      <View style={styles.bottom}>
        {price === undefined ? (
          <AlgoliaPriceSummary
            isEvent={item.isEvent}
            priceInfo={item.priceInfo}
            theme={PriceSummaryStyles.CARD}
          />
        ) : (
          price
        )}
        {(hasStars ?? !item.isEvent) && (
          <StarRating label={`(${item.reviewCount})`} rating={item.rating} variant="small" />
        )}
      </View>
    </>
  );
}

/** A highlighted line on a card. */
export function ProductCardNotice({ text }: { text: string }) {
  const lines = useLineLimit();
  return (
    <Text maxFontSizeMultiplier={1.5} numberOfLines={lines} style={styles.notice}>
      {text}
    </Text>
  );
}

const title = { ...BodyTextStyles.small, color: Colors.TEXT };

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  image: { width: '100%', aspectRatio: 1 },
  swatches: { height: 28, justifyContent: 'center' },
  notice: { ...title, color: Colors.BRAND_PRIMARY, fontWeight: '500' },
  title,
  // Aligns the prices of neighboring cards, even if their titles differ in length.
  bottom: { marginTop: 'auto', paddingTop: Spacing.X1, gap: 2 },
});
