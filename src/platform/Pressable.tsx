import { Pressable as NativePressable, type PressableProps as NativeProps } from 'react-native';

export interface PressableProps extends NativeProps {
  /** Turned on by one press, and off by the next. */
  'aria-pressed'?: boolean;
}

/**
 * Something to press. Its state and value are told with `aria-…` props, which phones and browsers
 * take alike, or which are translated here. Phones say of what is pressed that it is selected.
 */
export const Pressable = (props: PressableProps) => (
  <NativePressable aria-selected={props['aria-pressed']} {...props} />
);
