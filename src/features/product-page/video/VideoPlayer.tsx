import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { useWebViewShow } from '../details/WebViewShow';
import { VideoTile } from './VideoTile';
import { YouTubeVideo } from './YouTubeVideo';

interface VideoPlayerProps {
  /** An address, or the id at YouTube. */
  videoUrl: string;
  videoType: 'youtube' | 'other' | null;
}

/** A video as a part of a screen: YouTube's plays there, any other opens over the whole screen. */
export function VideoPlayer({ videoUrl, videoType }: VideoPlayerProps) {
  const { showWebView } = useWebViewShow();
  if (videoType !== 'youtube') return <VideoTile style={styles.frame} uri={videoUrl} />;
  return <View style={styles.frame}>{showWebView && <YouTubeVideo id={videoUrl} />}</View>;
}

const styles = StyleSheet.create({ frame: { height: 230, backgroundColor: Colors.BLACK } });
