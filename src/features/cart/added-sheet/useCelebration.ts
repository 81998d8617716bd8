/*
 * Runs three animations side by side on values that live as long as the component, and combines
 * them into one transform. Until `isDue` is true, or if motion is reduced, the values keep their
 * initial state and the style changes nothing.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { isMotionReduced } from '@/platform/motion';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

const BEFORE_SHAKING = 650;
const SHAKES = 7;
const ONE_SHAKE = 150;

const cubicOut = Easing.out(Easing.cubic);

const move = (value: Animated.Value, toValue: number, duration: number, easing = cubicOut) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver: NATIVE_DRIVER });

/** Returns a style that makes a component pop, jump and shake once `isDue` is true. */
export function useCelebration(isDue: boolean) {
  const [scale] = useState(() => new Animated.Value(1));
  const [translateY] = useState(() => new Animated.Value(0));
  const [shaken] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isDue || isMotionReduced()) return;
    // The jump takes 300 ms. The shaking lasts from 650 to 650 + 7 * 150 = 1700 ms, and the
    // component starts to shrink at 1650 ms, just before that ends.
    const celebration = Animated.parallel([
      Animated.sequence([move(translateY, -5, 150), move(translateY, 0, 150, Easing.bounce)]),
      Animated.sequence([
        move(scale, 1.1, 200),
        Animated.delay(BEFORE_SHAKING + 1000 - 200),
        move(scale, 1, 300),
      ]),
      Animated.sequence([
        Animated.delay(BEFORE_SHAKING),
        move(shaken, SHAKES, SHAKES * ONE_SHAKE, Easing.linear),
      ]),
    ]);
    celebration.start();
    return () => celebration.stop();
  }, [isDue, scale, translateY, shaken]);

  // Moves left, right and back to the middle, then pauses.
  const translateX = Animated.modulo(shaken, 1).interpolate({
    inputRange: [0, 4 / 15, 8 / 15, 12 / 15, 1],
    outputRange: [0, -2, 2, 0, 0],
  });
  return { transform: [{ translateX }, { translateY }, { scale }] };
}
