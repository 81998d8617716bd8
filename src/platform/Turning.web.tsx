import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { TurningProps } from './Turning';

/** Uses CSS, because `Animated` would keep the page busy while it loads. */
export const Turning = ({ size, children }: TurningProps) => (
  <View style={[styles.turning, { width: size, height: size }]}>{children}</View>
);

const styles = StyleSheet.create({
  turning: {
    animationDuration: '600ms',
    animationIterationCount: 'infinite',
    animationKeyframes: [
      { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
    ],
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
