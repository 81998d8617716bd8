import { useEvent } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { announceOnPhones } from './announce';
import { AppState } from './appState';

const FAILURE = 'This video could not be loaded';

export interface VideoPlayerProps {
  uri: string;
  /** Plays the video without waiting for the shopper to press the play button. */
  startsAtOnce: boolean;
  /** Pauses the video when this becomes false. The shopper can then play it again. */
  isShown: boolean;
  /** Hides the full-screen button, because the video already fills the screen. */
  fillsScreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A video with the phone's own controls. The whole picture is visible. */
export function VideoPlayer({
  uri,
  startsAtOnce,
  isShown,
  fillsScreen = false,
  style,
}: VideoPlayerProps) {
  const player = useVideoPlayer(uri);
  const { status } = useEvent(player, 'statusChange', { status: player.status });

  useEffect(() => {
    if (startsAtOnce) player.play();
  }, [startsAtOnce, player]);

  // The phone removes the picture of a covered page, but goes on with the sound.
  useEffect(() => {
    if (!isShown) player.pause();
  }, [isShown, player]);

  // Android pauses the video when the shopper leaves the app, but not if it is still loading then.
  const isFullScreen = useRef(false);
  useEffect(() => {
    const isHeard = status === 'readyToPlay' && AppState.isCovered() && !isFullScreen.current;
    if (isHeard) player.pause();
  }, [status, player]);

  useEffect(() => {
    if (status === 'error') announceOnPhones(FAILURE);
  }, [status]);

  return (
    <View style={style}>
      <VideoView
        contentFit="contain"
        fullscreenOptions={{ enable: !fillsScreen }}
        nativeControls
        // In full-screen mode, the video has an activity of its own, which covers the app.
        onFullscreenEnter={() => {
          isFullScreen.current = true;
        }}
        onFullscreenExit={() => {
          isFullScreen.current = false;
        }}
        player={player}
        style={styles.video}
      />
      {/* Android's player stays black while it loads, and also if it fails. */}
      <View style={styles.front}>
        {status === 'loading' && <ActivityIndicator color="#ffffff" size={80} />}
        {status === 'error' && (
          <Text maxFontSizeMultiplier={1.5} role="alert" style={styles.error}>
            {FAILURE}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  video: { flex: 1 },
  // Touches reach the player's play button, which tries again after an error.
  front: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  error: {
    position: 'absolute',
    top: 24,
    left: 24,
    right: 24,
    color: '#ffffff',
    textAlign: 'center',
  },
});
