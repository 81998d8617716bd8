import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { CarouselImage } from '@/features/products/details/carouselImages';
import { SnapRow } from '@/platform/SnapRow';
import { CarouselPaginationRectangles } from '@/ui/controls/CarouselPaginationRectangles';
import { Later } from '@/ui/screens/Later';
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

/** So much of a window may be picture when it is wider than high, as that of a turned browser. */
const LARGEST_SHARE = 0.7;

const doNothing = () => {};

/** The pictures and videos of a product, to swipe through. */
export function CarouselImages({ images, width, onPress = doNothing }: CarouselImagesProps) {
  const window = useWindowDimensions();
  const { row, frontPage, onPlace, isNear } = useFrontPage(images);
  const fullWidth = width ?? window.width;
  // The edge of the next one shows that there is more.
  const pageWidth = images.length > 1 ? 0.9 * fullWidth : fullWidth;
  const pageHeight = Math.min(pageWidth, LARGEST_SHARE * window.height);
  const near = [...images.entries()].filter(([page]) => isNear(page));
  const before = near[0]?.[0] ?? 0;
  const after = images.length - near.length - before;
  return (
    <View>
      <ImageCarouselShadowBox>
        <SnapRow isPaged interval={pageWidth} onPlace={onPlace} ref={row} snapToAlignment="center">
          <View style={[styles.farPages, { width: before * pageWidth }]} />
          {near.map(([page, image]) => (
            <ImageCarouselItem
              height={pageHeight}
              isAwaited={page === 0}
              item={image}
              // Another colour's pictures take the place of these: a new frame costs more.
              key={page}
              onPress={onPress}
              width={pageWidth}
            />
          ))}
          <View style={[styles.farPages, { width: after * pageWidth }]} />
        </SnapRow>
      </ImageCarouselShadowBox>
      <View style={styles.marks}>
        <Later turn={2}>
          <CarouselPaginationRectangles activeSlide={frontPage} numberOfSlides={images.length} />
        </Later>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  farPages: { backgroundColor: Colors.GRAY_50 },
  marks: { position: 'absolute', bottom: 0, left: 10, paddingVertical: 5, pointerEvents: 'none' },
});
