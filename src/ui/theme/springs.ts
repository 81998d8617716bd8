import { Animated } from 'react-native';
import { isMotionReduced } from '@/platform/motion';
import { isPhone } from '@/platform/os';

/** Phones can animate on their native UI thread. Browsers can't. */
export const NATIVE_DRIVER = isPhone();

// All springs but `toggleOn` stop without overshooting: a sheet must not lift off the screen's edge.
const settle = {
  restDisplacementThreshold: 0.005,
  restSpeedThreshold: 0.1,
  useNativeDriver: NATIVE_DRIVER,
};

/** Animates a value to 1 (shown). */
export const springConfigEnter = { ...settle, toValue: 1, stiffness: 260, damping: 33, mass: 1 };

/** Animates a value to 0 (hidden). */
export const springConfigExit = { ...settle, toValue: 0, stiffness: 100, damping: 10, mass: 0.25 };

export const toggleOn = { ...settle, toValue: 1, stiffness: 420, damping: 30, mass: 1 };
export const toggleOff = { ...settle, toValue: 0, stiffness: 420, damping: 41, mass: 1 };

/** Animates a value with a spring, or sets it at once if the shopper prefers reduced motion. */
export function springTo(value: Animated.Value, spring: typeof springConfigEnter) {
  const { toValue, useNativeDriver } = spring;
  return isMotionReduced()
    ? Animated.timing(value, { toValue, useNativeDriver, duration: 0 })
    : Animated.spring(value, spring);
}
