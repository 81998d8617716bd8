import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { reachable } from '@/core/config/environment';
import { ProductPicture } from '@/features/products/cards/ProductPicture';
import { carouselImage } from '@/features/products/details/carouselImages';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { preloadPicture } from '@/platform/preloadPicture';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { ImageCarouselShadowBox } from '../carousel/ImageCarouselShadowBox';
import { usePageSize } from '../carousel/usePageSize';
import { ProductHeading } from '../header/ProductHeading';

/** What a card in a list has told of a product, at the places that it has on the product's page. */
export function ProductPreview({ card }: { card: ProductCardRecord }) {
  const size = usePageSize(true);
  // The page shows a larger one, which is then there at once.
  useEffect(() => {
    if (card.imageUri) preloadPicture(reachable(carouselImage({ id: '', uri: card.imageUri }).uri));
  }, [card.imageUri]);
  return (
    <View style={styles.page}>
      <ProductHeading name={card.title} />
      <ImageCarouselShadowBox>
        <View style={styles.pictures}>
          <ProductPicture source={card.image} style={size} />
        </View>
      </ImageCarouselShadowBox>
      <View style={styles.rest}>
        <LoadingIndicator size={36} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  pictures: { backgroundColor: Colors.GRAY_50 },
  rest: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
