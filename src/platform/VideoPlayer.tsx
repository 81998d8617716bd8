import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  uri: string;
  isPlaying: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A video with the phone's own controls, fitted into its frame. */
export function VideoPlayer({ uri, isPlaying, style }: VideoPlayerProps) {
  const player = useVideoPlayer(uri);

  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [isPlaying, player]);

  return <VideoView contentFit="contain" nativeControls player={player} style={style} />;
}
