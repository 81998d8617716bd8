import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Animation } from '@/platform/Animation';
import { HapticFeedback } from '@/platform/haptics';
import { isMotionReduced } from '@/platform/motion';
import { isIOS } from '@/platform/os';
import confetti from '@/ui/toasts/confetti.animation.json';

/** Vibrates and, on iOS, shows confetti over the whole screen. */
export function ConfettiCelebration({ onAnimationFinish }: { onAnimationFinish: () => void }) {
  const { width, height } = useWindowDimensions();
  useEffect(() => HapticFeedback.success(), []);
  if (!isIOS() || isMotionReduced()) return null;
  return (
    <Animation
      onFinish={onAnimationFinish}
      source={confetti}
      style={[styles.screen, { width, height }]}
    />
  );
}

const styles = StyleSheet.create({
  // The sheet that contains the confetti is at the bottom of the screen.
  screen: { position: 'absolute', bottom: 0, left: 0, zIndex: 1, pointerEvents: 'none' },
});
