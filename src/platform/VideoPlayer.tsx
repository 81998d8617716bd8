import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  uri: string;
  isPlaying: boolean;
  /** It fills the screen already: no control for that. */
  fillsScreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A video with the phone's own controls, fitted into its frame. */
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
