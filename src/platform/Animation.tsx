import LottieView from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { type AnimationFile, recolored } from './animationColors';

export type AnimationProps = {
  source: AnimationFile;
  /** New colors (#rrggbb) for the layers with these names. */
  colors?: Record<string, string>;
  isLooping?: boolean;
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Plays a bundled vector animation as soon as it is rendered. */
export function Animation({
  source,
  colors = {},
  isLooping = false,
  onFinish,
  style,
}: AnimationProps) {
  return (
    <LottieView
      autoPlay
      loop={isLooping}
      onAnimationFinish={onFinish}
      source={recolored(source, colors)}
      style={style}
    />
  );
}
