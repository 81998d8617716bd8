/*
 * Wraps the platform's `Pressable` and works out the pressed style itself, which is why it accepts
 * only a plain `style` and not a function. A `tabIndex` from the caller replaces the one derived
 * from `accessible`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable, type PressableProps } from '@/platform/Pressable';

interface TappableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** Fades while pressed. With `accessible={false}`, the keyboard focus skips it too. */
export const Tappable = ({ style, ...pressable }: TappableProps) => (
  <Pressable
    tabIndex={pressable.accessible === false ? -1 : undefined}
    {...pressable}
    style={({ pressed }) => [style, pressed && styles.pressed]}
  />
);

/**
 * Applied last, so it replaces an opacity from the caller's `style` during the press.
 */
const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
