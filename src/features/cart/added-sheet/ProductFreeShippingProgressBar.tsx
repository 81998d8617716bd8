/*
 * Turns the cart's subtotal into a progress bar and plays confetti and a shake when the subtotal
 * has just crossed the threshold. The store supplies the current state and the caller the subtotal
 * from before the addition, so comparing the two tells a fresh success from an old one.
 */
import { useState } from 'react';
import { Animated } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Colors } from '@/ui/theme/colors';
import { selectFreeShippingStatus } from '../free-shipping/selectors';
import { selectCartSubtotal } from '../selectors';
import { ConfettiCelebration } from './ConfettiCelebration';
import { useCelebration } from './useCelebration';

interface ProgressBarProps {
  /** Both in dollars. */
  freeShippingThreshold: number;
  prevCartSubtotal: number;
}

/** Shows the progress toward free shipping, and celebrates if the added product has earned it. */
export function ProductFreeShippingProgressBar({
  freeShippingThreshold,
  prevCartSubtotal,
}: ProgressBarProps) {
  const cartSubtotal = useAppSelector(selectCartSubtotal);
  const { hasEarnedFreeShipping } = useAppSelector(selectFreeShippingStatus);
  const [hasCelebrated, setHasCelebrated] = useState(false);
  // With a threshold of 50, going from 40 to 55 celebrates, but going from 50 to 65 doesn't,
  // because 50 had already earned it.
  const isEarnedNow = hasEarnedFreeShipping && prevCartSubtotal < freeShippingThreshold;
  const celebration = useCelebration(isEarnedNow);
  return (
    <>
      {isEarnedNow && !hasCelebrated && (
        <ConfettiCelebration onAnimationFinish={() => setHasCelebrated(true)} />
      )}
      <Animated.View style={celebration}>
        <ProgressBar
          barColor={hasEarnedFreeShipping ? Colors.LIGHT_GREEN : Colors.BRAND_PRIMARY}
          borderRadius={6}
          progressAsDecimal={cartSubtotal / freeShippingThreshold}
          size={12}
        />
      </Animated.View>
    </>
  );
}
