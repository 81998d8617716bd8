/*
 * Draws the slides of the media gallery: a photo or an embedded video, with the stars and the
 * caption below. Both go through `Slide`, which sets the width and lays out the text. A photo
 * remembers by itself that it failed, but a video holds no state: its parent says whether it plays
 * and hears about changes through `onPlaying`.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { logNonFatal } from '@/core/reports/crashLogger';
import { EmbeddedVideo } from '@/platform/web-views/EmbeddedVideo';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { StarRating } from '@/ui/controls/StarRating';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { videoIdOf } from '../video';

interface SlideProps {
  address: string;
  caption: string;
  rating: number;
}

export function PhotoSlide({ address, ...about }: SlideProps) {
  // Once set, this stays set for as long as the slide is mounted, so the photo isn't requested
  // again.
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <Slide {...about}>
      {hasFailed ? (
        <View style={styles.lost}>
          <Text maxFontSizeMultiplier={1.5} style={styles.caption}>
            This photo could not be loaded
          </Text>
        </View>
      ) : (
        <AspectRatioImage
          imageAlt={about.caption}
          imageUrl={address}
          onError={() => setHasFailed(true)}
          resizeMode="contain"
          style={styles.photo}
        />
      )}
    </Slide>
  );
}

interface VideoSlideProps extends SlideProps {
  isPlaying: boolean;
  onPlaying: (isPlaying: boolean) => void;
}

/**
 * Player states other than "playing" are all reported as false, so the parent only has to deal
 * with a boolean. An error is logged and doesn't change what the slide shows.
 */
export const VideoSlide = ({ address, isPlaying, onPlaying, ...about }: VideoSlideProps) => (
  <Slide {...about}>
    <EmbeddedVideo
      isPlaying={isPlaying}
      onChange={(state) => onPlaying(state === 'playing')}
      onError={(error) => logNonFatal(new Error(error), 'YoutubePlayerError')}
      style={styles.video}
      videoId={videoIdOf(address)}
    />
  </Slide>
);

interface FrameProps extends Omit<SlideProps, 'address'> {
  children: ReactNode;
}

/**
 * In a row that scrolls sideways, a slide needs an explicit width. It must equal the scroll
 * interval of the gallery, which is the window width too, or slides would stop off-centre. A
 * rating of 0 draws no stars.
 */
function Slide({ caption, rating, children }: FrameProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.slide, { width }]}>
      {children}
      <View style={styles.about}>
        {rating > 0 && <StarRating rating={rating} />}
        <Text maxFontSizeMultiplier={1.5} style={styles.caption}>
          {caption}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1 },
  // Shrinks a tall photo, so that the text below it stays visible.
  photo: { width: '100%', flexShrink: 1 },
  lost: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: 1,
    backgroundColor: Colors.GRAY_100,
  },
  // On phones, the web view fills its parent, so it needs `flex` in addition to a height.
  video: { flex: 1, maxHeight: 230, opacity: 0.99 },
  about: { alignItems: 'center', gap: Spacing.X2, marginTop: 'auto', padding: Spacing.GUTTER },
  caption: { ...BodyTextStyles.small, color: Colors.TEXT, textAlign: 'center' },
});
