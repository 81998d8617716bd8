/*
 * Lays pictures out in a paged row, one window width for each. `useFrontPage` supplies the row's
 * ref, the handler for its position and the test for which pages are near, while `ZoomView`
 * reports zooming, which locks the row.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { reachable } from '@/core/config/environment';
import type { CarouselImage } from '@/features/products/details/carouselImages';
import { Picture } from '@/platform/Picture';
import { SnapRow } from '@/platform/scrolling/SnapRow';
import { ZoomView } from '@/platform/ZoomView';
import { useFrontPage } from '../carousel/useFrontPage';

interface GallerySwiperProps {
  images: CarouselImage[];
  initialPage: number;
}

/** Full-width pictures to swipe through. Swiping is disabled while a picture is zoomed in. */
export function GallerySwiper({ images, initialPage }: GallerySwiperProps) {
  // Used for both the pages and the snap interval. If the two differed, the row would come to rest
  // between pictures.
  const { width } = useWindowDimensions();
  const [isZoomed, setIsZoomed] = useState(false);
  // A page that isn't near keeps its full-width view but has no picture in it, so the other pages
  // stay in place.
  const { row, onPlace, isNear } = useFrontPage(images, initialPage);
  return (
    <SnapRow
      contentContainerStyle={styles.pages}
      interval={width}
      isPaged
      onPlace={onPlace}
      ref={row}
      scrollEnabled={!isZoomed}
    >
      {images.map(({ id, uri }, page) => (
        <View key={id} style={{ width }}>
          {isNear(page) && (
            <ZoomView onZoom={setIsZoomed}>
              <Picture source={{ uri: reachable(uri) }} style={{ width: '100%', height: '100%' }} />
            </ZoomView>
          )}
        </View>
      ))}
    </SnapRow>
  );
}

const styles = StyleSheet.create({ pages: { height: '100%' } });
