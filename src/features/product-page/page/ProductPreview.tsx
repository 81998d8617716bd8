import { StyleSheet, View } from 'react-native';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { Picture } from '@/platform/Picture';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { ImageCarouselShadowBox } from '../carousel/ImageCarouselShadowBox';
import { usePageSize } from '../carousel/usePageSize';
import { Callout } from '../header/Callout';
import { ProductHeading } from '../header/ProductHeading';

/**
 * Shows the details from the product's card in the layout of the page, while the page is loading.
 */
export function ProductPreview({ card }: { card: ProductCardRecord }) {
  // The size is passed as the picture's style, so the space is taken up before the image itself
  // has loaded.
  const size = usePageSize(true);
  return (
    <View style={styles.page}>
      <ProductHeading name={card.title} />
      <Callout badge={card.productBadge} promotion={card.productPromotions} />
      <ImageCarouselShadowBox>
        <View style={styles.pictures}>
          <Picture source={card.image} style={size} />
        </View>
      </ImageCarouselShadowBox>
      <View style={styles.rest}>
        <LoadingIndicator size={36} />
      </View>
    </View>
  );
}

/**
 * `rest` takes the height left under the picture and centres the indicator in it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  pictures: { backgroundColor: Colors.GRAY_50 },
  rest: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
