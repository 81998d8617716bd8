/*
 * While `showLoading` is true, lays a colored layer with a spinner, without a text, over the area
 * of its parent.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { FullScreenActivityIndicator } from './FullScreenActivityIndicator';

/** Covers its parent with a spinner and blocks all touches. */
export function LoadingIndicatorOverlay({ showLoading }: { showLoading: boolean }) {
  // Removes the layer altogether, so that it can't catch touches once loading is done.
  if (!showLoading) return null;
  return (
    <View style={styles.layer}>
      <FullScreenActivityIndicator />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.TRANSPARENT_LIGHT_80,
  },
});
