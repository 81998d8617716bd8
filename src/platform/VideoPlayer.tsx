import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  uri: string;
  isPlaying: boolean;
  /** Hides the full-screen button, because the video already fills the screen. */
  fillsScreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A video with the phone's own controls. The whole picture is visible. */
export function VideoPlayer({ uri, isPlaying, fillsScreen = false, style }: VideoPlayerProps) {
  const player = useVideoPlayer(uri);

  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [isPlaying, player]);

  return (
    <VideoView
      contentFit="contain"
      fullscreenOptions={{ enable: !fillsScreen }}
      nativeControls
      player={player}
      style={style}
    />
  );
}
