/*
 * Makes any content pressable as a white area that turns gray while it is held down, and can
 * postpone the call of `onPress`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, type PressableProps } from '@/platform/Pressable';
import { Colors } from '@/ui/theme/colors';

interface PressableWrapperProps
  extends Pick<
    PressableProps,
    | 'children'
    | 'disabled'
    | 'hitSlop'
    | 'onLayout'
    | 'accessibilityLabel'
    | 'accessibilityHint'
    | 'accessibilityRole'
    | 'aria-selected'
    | 'aria-valuetext'
  > {
  onPress: () => void;
  /** Milliseconds between a tap and its call of `onPress`. */
  delayBeforePress?: number;
  /**
   * A `backgroundColor` in here has no effect, because the white or gray is applied after it.
   */
  style?: StyleProp<ViewStyle>;
}

export function PressableWrapper({
  onPress,
  delayBeforePress = 0,
  style,
  ...pressable
}: PressableWrapperProps) {
  // Without a delay, `onPress` runs directly within the tap's handler, not through a timer.
  return (
    <Pressable
      {...pressable}
      onPress={() => (delayBeforePress > 0 ? setTimeout(onPress, delayBeforePress) : onPress())}
      style={({ pressed }) => [style, { backgroundColor: pressed ? Colors.GRAY_50 : Colors.WHITE }]}
    />
  );
}
