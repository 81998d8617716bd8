/*
 * Shows a review's photos, followed by its videos, as a row of square thumbnails that scrolls
 * sideways. Both kinds are first brought into one shape, so a single loop can render them, with a
 * play icon laid over videos. Each thumbnail opens the gallery with the product id from the
 * context and the id of the review. A review without media renders nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { reachable } from '@/core/config/environment';
import { ProductReviewStackScreens, RootStackScreens } from '@/core/routes';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { Picture } from '@/platform/Picture';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { openReviewMediaEvent } from '../events';
import type { ReviewModel } from '../models';
import { videoPicture } from '../video';

/** Thumbnails of a review's photos and videos. Pressing one opens the gallery. */
export function ReviewThumbnails({ review }: { review: ReviewModel }) {
  const { photo, video } = review.media;
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  const productId = use(ProductIdContext);
  // A third of the window's width less a gap: at a width of 390, that is 130 minus `Spacing.X4`.
  // The hook renders again when the window changes, so the size follows a rotation.
  const size = useWindowDimensions().width / 3 - Spacing.X4;
  // Has to stay below the hooks, because React needs them to run in the same order on every
  // render.
  if (photo.length + video.length === 0) return null;

  function openGallery() {
    // Comes before the event, so that a press refused by the lock is neither reported nor opens
    // the gallery.
    if (!navigateLock()) return;
    openReviewMediaEvent();
    navigation.navigate(RootStackScreens.PRODUCT_REVIEW, {
      screen: ProductReviewStackScreens.PRODUCT_REVIEW_MEDIA_GALLERY,
      params: { productId, reviewId: review.id },
    });
  }
  // A video's own address can't be shown as an image, so `videoPicture` supplies one for it.
  // `kind` starts the accessibility label and decides about the play icon.
  const thumbnails = [
    ...photo.map(({ normalUrl, caption }) => ({ kind: 'Photo', uri: normalUrl, caption })),
    ...video.map(({ url, caption }) => ({
      kind: 'Video',
      uri: videoPicture(url),
      caption,
    })),
  ];
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {thumbnails.map(({ kind, uri, caption }, place) => (
        <Tappable
          accessibilityLabel={[kind, caption].filter(Boolean).join(': ')}
          accessibilityRole="button"
          // biome-ignore lint/suspicious/noArrayIndexKey: a review can have the same photo or video twice
          key={place}
          onPress={openGallery}
          style={[styles.thumbnail, { width: size, height: size }]}
        >
          <Picture
            isLowPriority
            source={{ uri: reachable(uri) }}
            style={{ width: '100%', height: '100%', objectFit: 'cover' }}
          />
          {kind === 'Video' && (
            <View style={styles.play}>
              <Icons.PlayCircle color={Colors.WHITE} size={size / 2} />
            </View>
          )}
        </Tappable>
      ))}
    </ScrollView>
  );
}

/**
 * The play layer covers the whole thumbnail and centres its icon, without taking up space beside
 * the picture.
 */
const styles = StyleSheet.create({
  thumbnail: { marginRight: Spacing.X2, backgroundColor: Colors.GRAY_300 },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
