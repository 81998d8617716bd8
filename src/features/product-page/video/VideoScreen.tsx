/*
 * Plays the video named by the route parameter on a black screen below a header. One parameter
 * covers two kinds of source, and its form decides which player is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { reachable } from '@/core/config/environment';
import type { VideoStackScreens } from '@/core/routes';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { useIsShown } from '@/ui/screens/useIsShown';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';
import { YouTubeVideo } from './YouTubeVideo';

/**
 * Adds this route's parameters to the app-wide type, so that `useParams` knows `videoUrl` and that
 * it may be absent.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [VideoStackScreens.VIDEO]: { videoUrl?: string };
  }
}

/** Plays a video in full screen. The parameter is its URL or its id on YouTube. */
export function VideoScreen() {
  const { videoUrl = '' } = useParams<typeof VideoStackScreens.VIDEO>();
  const isShown = useIsShown();
  // A full URL parses and goes to the platform's player, which starts at once and is told whether
  // the screen is shown. A bare id such as `abc123` doesn't parse and goes to the YouTube player.
  return (
    <View style={styles.screen}>
      <GlobalHeader
        backgroundColor={Colors.BLACK}
        backIconColor={Colors.BRAND_PRIMARY}
        barStyle="light-content"
      />
      <View style={styles.place}>
        {URL.canParse(videoUrl) ? (
          <VideoPlayer
            fillsScreen
            isShown={isShown}
            startsAtOnce
            style={LayoutStyles.fill}
            uri={reachable(videoUrl)}
          />
        ) : (
          <YouTubeVideo id={videoUrl} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  place: { height: '80%' },
});
