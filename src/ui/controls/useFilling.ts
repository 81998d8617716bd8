import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

/** Limits a share to 0–1. NaN, which is what 0 / 0 gives, counts as 0. */
const limit = (share: number) => Math.min(Math.max(share || 0, 0), 1);

/** The animated `translateX` of a bar as wide as its track, which fills a share of it from 0 to 1. */
export function useFilling(shareOfTrack: number, trackWidth: number) {
  const share = limit(shareOfTrack);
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
