/*
 * Shows pages of pictures and videos in a row that snaps, with marks below for the page in front.
 * Only the pages near the front are mounted; two empty blocks take the place of the others, so the
 * row keeps its full length. `useFrontPage` closes the loop: the row reports its place, which
 * changes the page in front and so the set of mounted pages.
 */
import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { CarouselImage } from '@/features/products/details/carouselImages';
import { SnapRow } from '@/platform/scrolling/SnapRow';
import { CarouselPaginationRectangles } from '@/ui/controls/CarouselPaginationRectangles';
import { Later } from '@/ui/screens/Later';
import { Colors } from '@/ui/theme/colors';
import { ImageCarouselItem } from './ImageCarouselItem';
import { ImageCarouselShadowBox } from './ImageCarouselShadowBox';
import { useFrontPage } from './useFrontPage';
import { usePageSize } from './usePageSize';

interface CarouselImagesProps {
  images: CarouselImage[];
  /** By default, the width of the window. */
  width?: number;
  onPress?: (id: string) => void;
  /** Shown until the first page has loaded. */
  standIn?: ImageSourcePropType;
}

const doNothing = () => {};

/** A carousel with the pictures and videos of a product. */
export function CarouselImages({
  images,
  width,
  onPress = doNothing,
  standIn,
}: CarouselImagesProps) {
  // With a width of 400, several images get pages of 360 and a single image gets the full 400.
  const page = usePageSize(images.length > 1, width);
  const [firstId] = useState(images[0]?.id);
  const { row, frontPage, onPlace, isNear } = useFrontPage(images);
  // The entries keep each image's index in the full list, which `isAwaited`, `isInFront` and the
  // keys rely on.
  const near = [...images.entries()].filter(([page]) => isNear(page));
  // With 7 images, page 4 in front and two pages loaded on each side, pages 2 to 6 are near. That
  // leaves 2 pages before and 7 - 5 - 2 = 0 after. An empty list gives 0 for both.
  const before = near[0]?.[0] ?? 0;
  const after = images.length - near.length - before;
  return (
    <View>
      <ImageCarouselShadowBox>
        <SnapRow isPaged interval={page.width} onPlace={onPlace} ref={row} snapToAlignment="center">
          <View style={[styles.farPages, { width: before * page.width }]} />
          {near.map(([at, image]) => (
            <ImageCarouselItem
              height={page.height}
              isAwaited={at === 0}
              isInFront={at === frontPage}
              item={image}
              // Reuse the frames when the color changes, because that is cheaper than mounting new
              // ones.
              key={at}
              onPress={onPress}
              standIn={image.id === firstId ? standIn : undefined}
              width={page.width}
            />
          ))}
          <View style={[styles.farPages, { width: after * page.width }]} />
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

/**
 * The marks lie over the pages, so they let touches through to the picture below.
 */
const styles = StyleSheet.create({
  farPages: { backgroundColor: Colors.GRAY_50 },
  marks: { position: 'absolute', bottom: 0, left: 10, paddingVertical: 5, pointerEvents: 'none' },
});
