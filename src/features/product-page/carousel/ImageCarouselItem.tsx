import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { reachable } from '@/core/config/environment';
import { useParametricSelector } from '@/core/store/hooks';
import type { CarouselImage } from '@/features/products/details/carouselImages';
import { Picture } from '@/platform/Picture';
import { Pressable } from '@/platform/Pressable';
import { preloadPicture } from '@/platform/preloadPicture';
import { Colors } from '@/ui/theme/colors';
import { selectIsVideoUri } from '../video/media';
import { VideoTile } from '../video/VideoTile';

interface ImageCarouselItemProps {
  item: Pick<CarouselImage, 'id' | 'uri'>;
  width: number;
  height: number;
  /**
   * Whether the shopper is waiting for this picture. It then loads while the page is being drawn.
   */
  isAwaited?: boolean;
  /** The tab key only stops at the picture in front. The arrow keys lead to the others. */
  isInFront: boolean;
  /** Shown until the picture has loaded, and if it fails to load. */
  standIn?: ImageSourcePropType;
  /** Only called for pictures; a video opens by itself. */
  onPress: (id: string) => void;
}

/** A page of the carousel. */
export function ImageCarouselItem({
  item,
  width,
  height,
  isAwaited,
  isInFront,
  standIn,
  onPress,
}: ImageCarouselItemProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const isVideo = useParametricSelector(selectIsVideoUri, item.uri);
  if (isVideo) return <VideoTile style={{ width, height }} uri={item.uri} />;
  const uri = reachable(item.uri);
  if (isAwaited) preloadPicture(uri);
  return (
    <Pressable
      accessibilityLabel="zoomed in product image"
      accessibilityRole="image"
      onPress={() => onPress(item.id)}
      style={styles.page}
      tabIndex={isInFront ? 0 : -1}
    >
      {standIn && !isLoaded && (
        <View style={StyleSheet.absoluteFill}>
          <Picture source={standIn} style={{ width, height }} />
        </View>
      )}
      <Picture
        fallback={standIn}
        isLowPriority={!isAwaited}
        onLoad={() => setIsLoaded(true)}
        source={{ uri }}
        style={{ width, height }}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Visible until the picture has loaded.
  page: { backgroundColor: Colors.GRAY_50 },
});
