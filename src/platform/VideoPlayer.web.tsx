import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoPlayerProps } from './VideoPlayer';

export type { VideoPlayerProps } from './VideoPlayer';

/** The browser's own player, which shows an error itself if a video can't be played. */
export function VideoPlayer({ uri, startsAtOnce, isShown, fillsScreen, style }: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (startsAtOnce) video.current?.play().catch(() => {});
  }, [startsAtOnce]);

  useEffect(() => {
    if (!isShown) video.current?.pause();
  }, [isShown]);

  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: captions are part of the video, if it has any */}
      <video
        controls
        controlsList={fillsScreen ? 'nofullscreen' : undefined}
        playsInline
        ref={video}
        src={uri}
        style={fitted}
      />
    </View>
  );
}

const fitted = { width: '100%', height: '100%', objectFit: 'contain' } as const;
