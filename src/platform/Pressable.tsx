import { Pressable as NativePressable, type PressableProps as NativeProps } from 'react-native';

export interface PressableProps extends NativeProps {
  /** The state of a toggle button. */
  'aria-pressed'?: boolean;
}

/**
 * Something to press. Set its state and value with `aria-…` props, which work on phones and in
 * browsers. Phones have no "pressed" state, so they call a pressed toggle "selected".
 */
export const Pressable = (props: PressableProps) => (
  <NativePressable aria-selected={props['aria-pressed']} {...props} />
);
