import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

interface ProgressBarProps {
  /** The filled share, from 0 to 1. */
  progressAsDecimal?: number;
  size?: number;
  backgroundColor?: string;
  barColor?: string;
  borderRadius?: number;
}

/** A share of nothing is no number, and counts as none. */
const within = (share: number) => Math.min(Math.max(share || 0, 0), 1);

export function ProgressBar({
  progressAsDecimal = 0,
  size = 14,
  backgroundColor = Colors.GRAY_300,
  barColor = Colors.BRAND_PRIMARY,
  borderRadius = 0,
}: ProgressBarProps) {
  const share = within(progressAsDecimal);
  const [filled] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);

  useEffect(() => {
    Animated.timing(filled, {
      toValue: share,
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [share, filled]);

  const translateX = filled.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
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
