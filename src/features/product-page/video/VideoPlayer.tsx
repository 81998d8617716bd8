import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { useWebViewShow } from '../description/WebViewShow';
import { VideoTile } from './VideoTile';
import { YouTubeVideo } from './YouTubeVideo';

interface VideoPlayerProps {
  /** The URL of the video, or its id on YouTube. */
  videoUrl: string;
  videoType: 'youtube' | 'other' | null;
}

/** A video as part of a screen. YouTube videos play in place; others open in full screen. */
export function VideoPlayer({ videoUrl, videoType }: VideoPlayerProps) {
  const { showWebView } = useWebViewShow();
  if (videoType !== 'youtube') return <VideoTile style={styles.frame} uri={videoUrl} />;
  return <View style={styles.frame}>{showWebView && <YouTubeVideo id={videoUrl} />}</View>;
}

const styles = StyleSheet.create({ frame: { height: 230, backgroundColor: Colors.BLACK } });
