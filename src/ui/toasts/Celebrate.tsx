import LottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import confetti from './confetti.animation.json';

/** One burst of confetti, in a square as wide as the toast. */
export function Celebrate({ bottom }: { bottom: number }) {
  return (
    <LottieView
      autoPlay
      loop={false}
      source={confetti}
      style={[styles.confetti, { bottom, pointerEvents: 'none' }]}
    />
  );
}

const styles = StyleSheet.create({
  confetti: { position: 'absolute', left: 0, right: 0, aspectRatio: 1 },
});
