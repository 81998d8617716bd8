import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { CarouselImage } from '@/features/products/details/carouselImages';
import { SnapRow } from '@/platform/SnapRow';
import { CarouselPaginationRectangles } from '@/ui/controls/CarouselPaginationRectangles';
import { Colors } from '@/ui/theme/colors';
import { ImageCarouselItem } from './ImageCarouselItem';
import { ImageCarouselShadowBox } from './ImageCarouselShadowBox';
import { useFrontPage } from './useFrontPage';

interface CarouselImagesProps {
  images: CarouselImage[];
  /** That of the window, unless given. */
  width?: number;
  onPress?: (id: string) => void;
}

const doNothing = () => {};

/** The pictures and videos of a product, to swipe through. */
export function CarouselImages({ images, width, onPress = doNothing }: CarouselImagesProps) {
  const window = useWindowDimensions();
  const { row, frontPage, onPlace, isNear } = useFrontPage(images);
  const fullWidth = width ?? window.width;
  // The edge of the next one shows that there is more.
  const pageWidth = images.length > 1 ? 0.9 * fullWidth : fullWidth;
  return (
    <View>
      <ImageCarouselShadowBox>
        <SnapRow isPaged interval={pageWidth} onPlace={onPlace} ref={row} snapToAlignment="center">
          {images.map((image, page) =>
            isNear(page) ? (
              <ImageCarouselItem item={image} key={image.id} onPress={onPress} width={pageWidth} />
            ) : (
              <View key={image.id} style={[styles.farPage, { width: pageWidth }]} />
            ),
          )}
        </SnapRow>
      </ImageCarouselShadowBox>
      <View style={styles.marks}>
        <CarouselPaginationRectangles activeSlide={frontPage} numberOfSlides={images.length} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  farPage: { aspectRatio: 1, backgroundColor: Colors.GRAY_50 },
  marks: { position: 'absolute', bottom: 0, left: 10, paddingVertical: 5, pointerEvents: 'none' },
});
