/*
 * Draws a bar by shifting a fill as wide as the track, not by changing its width. `useFilling`
 * gets the progress and the measured width and returns the shift, and the track clips what lies
 * outside it.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { useFilling } from './useFilling';

interface ProgressBarProps {
  /** The filled share, from 0 to 1. */
  progressAsDecimal?: number;
  size?: number;
  backgroundColor?: string;
  barColor?: string;
  borderRadius?: number;
}

export function ProgressBar({
  progressAsDecimal = 0,
  size = 14,
  backgroundColor = Colors.GRAY_300,
  barColor = Colors.BRAND_PRIMARY,
  borderRadius = 0,
}: ProgressBarProps) {
  // Stays 0 until the first layout, and no fill is drawn until then. Later layouts update it.
  const [width, setWidth] = useState(0);
  const translateX = useFilling(progressAsDecimal, width);
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, { height: size, backgroundColor, borderRadius }]}
    >
      {width > 0 && (
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: barColor, borderRadius, transform: [{ translateX }] },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden' },
});
