import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface ZoomViewProps {
  /** Called with true as soon as the shopper may be about to zoom, and with false afterwards. */
  onZoom: (isZoomed: boolean) => void;
  children: ReactNode;
}

/** Fills its parent. Two fingers enlarge what is between them until they are lifted. */
export function ZoomView({ onZoom, children }: ZoomViewProps) {
  const scale = useSharedValue(1);
  const middle = useSharedValue([0, 0, 0]);
  const style = useAnimatedStyle(() => ({
    transform: [{ scale: scale.get() }],
    transformOrigin: middle.get(),
  }));

  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => {
      middle.set([focalX, focalY, 0]);
    })
    .onUpdate((fingers) => {
      scale.set(fingers.scale);
    })
    .onFinalize(() => {
      scale.set(withTiming(1, { duration: 150 }));
      scheduleOnRN(onZoom, false);
    });

  // In a window of its own, this is outside the app's gesture root and needs another one.
  return (
    <GestureHandlerRootView
      // The gesture only starts when the fingers have moved apart. Until then, a row of pictures
      // could take them for a swipe.
      onTouchStart={({ nativeEvent }) => {
        if (nativeEvent.touches.length > 1) onZoom(true);
      }}
    >
      <GestureDetector gesture={pinch}>
        <Animated.View style={[styles.fill, style]}>{children}</Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
