/*
 * Shows the review's media from the store as a wrapping row of square thumbnails, each with a
 * button to remove it. The button below calls `onPress` to add another one, and is disabled with a
 * message once the limit is reached. The list is read from the store on each change, so removing a
 * thumbnail can enable the button again.
 */
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { removeMediaFromReviewEvent } from '../../events';
import { selectProductReviewMedia } from '../../selectors';
import { type ReviewMedium, removeMediaFromReview } from '../../slice';
import { videoPicture } from '../../video';

/**
 * Both the limit for a review and the number of thumbnails in a row.
 */
const MOST = 5;
const GAP = 24;

/** The photos and videos of the review, with a button to add more. */
export function AttachedMediaPreview({ onPress }: { onPress: () => void }) {
  const dispatch = useAppDispatch();
  const media = useAppSelector(selectProductReviewMedia);
  const isFull = media.length >= MOST;

  // The event gets no details of the item; the id goes only to the store.
  function remove(id: string) {
    removeMediaFromReviewEvent();
    dispatch(removeMediaFromReview(id));
  }
  return (
    <View style={styles.block}>
      {media.length > 0 && (
        <View style={styles.media}>
          {media.map((medium, position) => (
            <Thumbnail
              // biome-ignore lint/suspicious/noArrayIndexKey: the same photo or video can be added twice
              key={`${medium.id} ${position}`}
              medium={medium}
              onRemove={() => remove(medium.id)}
              position={position + 1}
            />
          ))}
        </View>
      )}
      {isFull && (
        <Text maxFontSizeMultiplier={1.5} style={styles.limit}>
          You have reached the maximum number of photos/videos
        </Text>
      )}
      <GlobalButton
        disabled={isFull}
        onPress={onPress}
        renderIcon={(color) => <Icons.Camera color={color} />}
        title="Add a Photo or Video"
        variant="tertiary"
      />
    </View>
  );
}

interface ThumbnailProps {
  medium: ReviewMedium;
  /**
   * Counts from 1 over photos and videos together: a photo after two videos is "photo 3".
   */
  position: number;
  onRemove: () => void;
}

function Thumbnail({ medium, position, onRemove }: ThumbnailProps) {
  // In a window 390 wide, a side is (390 - 144) / 5 = 49.2. Five sides and the four gaps between
  // them take 246 + 96 = 342, which leaves 48, or one gap at each edge.
  const window = useWindowDimensions();
  // Five of them fill the row.
  const side = (window.width - 6 * GAP) / MOST;
  // A photo carries its own data and has no `videoUrl`; a video has only its link, from which the
  // picture's address is made.
  const uri = medium.photoData
    ? `${UIMessages.BASE_64_IMAGE_PREFIX}${medium.photoData.base64}`
    : videoPicture(medium.videoUrl);
  // The label uses `||`, because a caption that was left blank is an empty string, not null.
  return (
    <View>
      <Image
        accessibilityLabel={medium.caption || `${medium.mediaType} ${position}`}
        source={{ uri }}
        style={[styles.medium, { width: side, height: side }]}
      />
      <IconButton
        label={`Remove ${medium.mediaType} ${position}`}
        onPress={onRemove}
        style={styles.remove}
      >
        <Icons.Close color={Colors.WHITE} size={18} />
      </IconButton>
    </View>
  );
}

/**
 * The remove button is 18 + 2 * 3 = 24 wide, so a radius of 12 makes it round and an offset of -12
 * centres it on the thumbnail's corner. The part that sticks out needs the gap between thumbnails
 * and the padding above the first row.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.X4 },
  media: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingTop: Spacing.X3 },
  // Visible if there is no picture.
  medium: { backgroundColor: Colors.GRAY_100 },
  remove: {
    position: 'absolute',
    top: -12,
    right: -12,
    padding: 3,
    borderRadius: 12,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  limit: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
