import LottieView from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { type AnimationFile, recoloured } from './animationColors';

export type AnimationProps = {
  source: AnimationFile;
  /** Other colours (#rrggbb) for the layers of these names. */
  colors?: Record<string, string>;
  isLooping?: boolean;
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Plays a packaged vector animation from the moment it is drawn. */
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
      source={recoloured(source, colors)}
      style={style}
    />
  );
}
