import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ProductReviewStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { SnapRow } from '@/platform/scrolling/SnapRow';
import { CarouselPaginationRectangles } from '@/ui/controls/CarouselPaginationRectangles';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useParams } from '@/ui/screens/useParams';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { selectProductReviewDetailsById } from '../selectors';
import { PhotoSlide, VideoSlide } from './slides';

declare module '@/core/routeParams' {
  interface RouteParams {
    [ProductReviewStackScreens.PRODUCT_REVIEW_MEDIA_GALLERY]: {
      productId?: string;
      reviewId?: number | string;
    };
  }
}

/** The photos and videos of a review to swipe through, each as wide as the window. */
export function ProductReviewMediaGalleryScreen() {
  const { productId = '', reviewId = '' } =
    useParams<typeof ProductReviewStackScreens.PRODUCT_REVIEW_MEDIA_GALLERY>();
  const review = useParametricSelector(selectProductReviewDetailsById, { productId, reviewId });
  const { width } = useWindowDimensions();
  const paddingBottom = usePaddingBottom();
  const [front, setFront] = useState(0);
  /** The index of the video that is playing. */
  const [playing, setPlaying] = useState<number>();
  const isOpen = useIsFocused();

  // On a slow connection, a video can start after the shopper has moved on. Stop it then.
  useEffect(() => {
    if (!isOpen || playing !== front) setPlaying(undefined);
  }, [isOpen, playing, front]);

  const {
    nickName = '',
    rating = 0,
    media: { photo, video } = { photo: [], video: [] },
  } = review ?? {};
  const slideCount = photo.length + video.length;

  function onPlace(place: number) {
    setFront(place);
    setPlaying(undefined);
  }
  /** A video reports late that it has paused. Ignore that if another one is playing by then. */
  const follow = (slide: number, isPlaying: boolean) =>
    setPlaying((current) => {
      if (isPlaying) return slide;
      return current === slide ? undefined : current;
    });
  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <PageHeader title={`Review by ${nickName}`} />
      <SnapRow interval={width} isPaged onPlace={onPlace} scrollEnabled={slideCount > 1}>
        {photo.map(({ normalUrl, caption }, place) => (
          <PhotoSlide
            address={normalUrl}
            caption={caption}
            // biome-ignore lint/suspicious/noArrayIndexKey: a review can have the same photo twice
            key={place}
            rating={rating}
          />
        ))}
        {video.map(({ url, caption }, place) => {
          const slide = photo.length + place;
          return (
            <VideoSlide
              address={url}
              caption={caption}
              isPlaying={playing === slide}
              key={slide}
              onPlaying={(isPlaying) => follow(slide, isPlaying)}
              rating={rating}
            />
          );
        })}
      </SnapRow>
      <View style={styles.marks}>
        <CarouselPaginationRectangles activeSlide={front} numberOfSlides={slideCount} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  marks: { alignItems: 'center' },
});
