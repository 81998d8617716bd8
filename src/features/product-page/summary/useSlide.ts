/*
 * Moves a bar in and out with a small state machine: below, rising, up, sinking. Rendering starts
 * a move, the effect runs its animation, and the animation's end settles the place.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

const PRODUCT_SUMMARY_TRANSITION_DURATION = 250;

type Place = 'below' | 'rising' | 'up' | 'sinking';

/**
 * Slides a bar up from `height` below its final position, and down again. Each animation finishes
 * before the next one starts.
 */
export function useSlide(shouldShow: boolean, height: number) {
  const [translateY] = useState(() => new Animated.Value(height));
  const [place, setPlace] = useState<Place>('below');
  // Only the two resting places react to `shouldShow`. If it turns false during the rise, the bar
  // first reaches 'up' and then sinks.
  if (place === 'below' && shouldShow) setPlace('rising');
  if (place === 'up' && !shouldShow) setPlace('sinking');

  useEffect(() => {
    if (place === 'below' || place === 'up') return;
    const isRising = place === 'rising';
    const slide = Animated.timing(translateY, {
      toValue: isRising ? 0 : height,
      duration: PRODUCT_SUMMARY_TRANSITION_DURATION,
      useNativeDriver: NATIVE_DRIVER,
    });
    // A stopped animation reports `finished` as false, so cleanup can't settle the place.
    slide.start(({ finished }) => {
      if (finished) setPlace(isRising ? 'up' : 'below');
    });
    return () => slide.stop();
  }, [place, translateY, height]);

  return { translateY, isDrawn: place !== 'below' };
}
