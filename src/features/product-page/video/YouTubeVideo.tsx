import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logNonFatal } from '@/core/reports/crashLogger';
import { EmbeddedVideo } from '@/platform/web-views/EmbeddedVideo';

/** Plays a YouTube video. It stops when the shopper leaves the screen. */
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

// Android can't animate a screen with a fully opaque web view.
const styles = StyleSheet.create({ player: { flex: 1, opacity: 0.99 } });
