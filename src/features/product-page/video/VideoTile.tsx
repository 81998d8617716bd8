/*
 * Turns the address of a video into a picture and a way to the player. Two selectors from `media`
 * work on the same `uri`: one gives the value to play, the other the picture to show. A press puts
 * the first into the route params, and the picture stays behind in the tile.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RootStackScreens, VideoStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { Picture } from '@/platform/Picture';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { selectCreateVideoThumbnail, selectProductVideoDetails } from './media';

interface VideoTileProps {
  uri: string;
  /** Determines the size of the tile. */
  style: StyleProp<ViewStyle>;
}

/** The preview image of a video. Pressing it opens the video in full screen. */
export function VideoTile({ uri, style }: VideoTileProps) {
  const navigation = useNavigation();
  // A bare id for a YouTube address, but the whole address for other videos, so the receiving
  // screen has to cope with both.
  const { videoUrl } = useParametricSelector(selectProductVideoDetails, uri);
  // Empty if the address lacks "video", as in a youtu.be link. The tile then shows just the play
  // icon on its dark background.
  const thumbnail = useParametricSelector(selectCreateVideoThumbnail, { uri });
  // The outer name picks the nested navigator, and `screen` the page inside it that gets the
  // params.
  const open = () =>
    navigation.navigate(RootStackScreens.VIDEO, {
      screen: VideoStackScreens.VIDEO,
      params: { videoUrl },
    });

  return (
    <Tappable
      accessibilityLabel="Play video"
      accessibilityRole="button"
      onPress={open}
      style={[styles.tile, style]}
    >
      {!!thumbnail && (
        <Picture source={{ uri: thumbnail }} style={{ width: '100%', height: '100%' }} />
      )}
      <View style={styles.play}>
        <Icons.VideoPlay color={Colors.WHITE} size={72} />
      </View>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  tile: { backgroundColor: Colors.GRAY_800, overflow: 'hidden' },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
