import { StyleSheet } from 'react-native';
import { Animation } from '@/platform/Animation';
import { isMotionReduced } from '@/platform/motion';
import confetti from './confetti.animation.json';

/** One burst of confetti, in a square as wide as the toast. */
export function Celebrate({ bottom }: { bottom: number }) {
  if (isMotionReduced()) return null;
  return <Animation source={confetti} style={[styles.confetti, { bottom }]} />;
}

const styles = StyleSheet.create({
  confetti: { position: 'absolute', left: 0, right: 0, aspectRatio: 1, pointerEvents: 'none' },
});
