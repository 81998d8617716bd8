/*
 * Shows a video in a 16:9 frame, with an optional text below. With a placeholder image, the player
 * is mounted only after a press on that image; without one, it is there from the first render. A
 * single flag records the press and also tells the player whether to start at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reachable } from '@/core/config/environment';
import { Pressable } from '@/platform/Pressable';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { Icons } from '@/ui/icons/Icons';
import { useIsShown } from '@/ui/screens/useIsShown';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { ContentModuleMessage } from '../parts/ContentModuleMessage';
import { DynamicImage } from '../parts/DynamicImage';
import type { VideoModuleModel } from './model';

/**
 * A video that starts when its image is pressed. Without an image, shows the player immediately.
 */
export function VideoModule({ module }: { module: VideoModuleModel }) {
  // This only goes from false to true, so the image doesn't come back while the module stays
  // mounted.
  const [isStarted, setIsStarted] = useState(false);
  // Hooks have to run in the same order on every render, so this stands before the early return
  // for a missing address.
  const isShown = useIsShown();
  const { videoURL, videoPlaceholderImage: picture, message } = module;
  if (!videoURL) return null;
  // After a press the player mounts with `startsAtOnce` true. Without an image nothing can set the
  // flag, so the player appears but isn't told to start.
  return (
    <View style={styles.module}>
      <View style={styles.frame}>
        {picture && !isStarted ? (
          <Pressable
            accessibilityLabel="Play video"
            accessibilityRole="button"
            onPress={() => setIsStarted(true)}
            style={styles.picture}
          >
            <DynamicImage alt={picture.name || 'video thumbnail'} image={picture} />
            <View style={styles.play}>
              <Icons.PlayCircle color={Colors.WHITE} size={60} />
            </View>
          </Pressable>
        ) : (
          <VideoPlayer
            isShown={isShown}
            startsAtOnce={isStarted}
            style={styles.player}
            uri={reachable(videoURL)}
          />
        )}
      </View>
      {message && (
        <View style={styles.message}>
          <ContentModuleMessage message={message} />
        </View>
      )}
    </View>
  );
}

/**
 * The frame fixes the height, so 320 wide gives 180 high, and cuts off whatever part of the
 * picture goes beyond it. The play icon lies over the whole picture, centred.
 */
const styles = StyleSheet.create({
  module: { gap: 20 },
  frame: { aspectRatio: 16 / 9, overflow: 'hidden', backgroundColor: Colors.BLACK },
  picture: { flex: 1, justifyContent: 'center' },
  play: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  player: { flex: 1 },
  message: { marginHorizontal: Spacing.GUTTER_TEXT },
});
