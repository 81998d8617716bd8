import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

/** A share of nothing is no number, and counts as none. */
const within = (share: number) => Math.min(Math.max(share || 0, 0), 1);

/** Moves a layer as wide as its track until it fills this share of it, from 0 to 1. */
export function useFilling(shareOfTrack: number, trackWidth: number) {
  const share = within(shareOfTrack);
  const [filled] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(filled, {
      toValue: share,
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [share, filled]);
  return filled.interpolate({ inputRange: [0, 1], outputRange: [-trackWidth, 0] });
}
