import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logNonFatal } from '@/core/reports/crashLogger';
import { EmbeddedVideo } from '@/platform/EmbeddedVideo';

/** Plays when the shopper starts it, and no longer than they stay on the screen. */
export function YouTubeVideo({ id }: { id: string }) {
  const [isPlaying, setIsPlaying] = useState(false);
  useFocusEffect(useCallback(() => () => setIsPlaying(false), []));
  return (
    <EmbeddedVideo
      isPlaying={isPlaying}
      onChange={(state) => setIsPlaying(state === 'playing')}
      onError={(error) => logNonFatal(new Error(error), 'YoutubePlayerError')}
      style={styles.player}
      videoId={id}
    />
  );
}

// Android can't move a web view that is wholly opaque from screen to screen.
const styles = StyleSheet.create({ player: { flex: 1, opacity: 0.99 } });
