/*
 * Draws its content between two thin lines with a shadow on top. The shadow comes after the
 * children, because otherwise the pictures would cover it, and it ignores touches so that the
 * content can still be pressed and swiped.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';

/** A frame with an inner shadow, so that its content looks recessed. */
export const ImageCarouselShadowBox = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>
    {children}
    <View style={styles.shadow} />
  </View>
);

const styles = StyleSheet.create({
  frame: {
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.GRAY_100,
    overflow: 'hidden',
  },
  shadow: {
    ...StyleSheet.absoluteFill,
    boxShadow: `inset 0 0 20px ${Colors.TRANSPARENT_DARK_10}`,
    pointerEvents: 'none',
  },
});
