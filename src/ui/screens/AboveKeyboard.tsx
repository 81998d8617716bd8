/*
 * Positions its children at a distance from the bottom of their container that depends on the
 * keyboard. While `useKeyboardTop` gives no position, the usual bottom padding is used; otherwise
 * the distance is worked out from the window height.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Spacing } from '@/ui/theme/spacing';
import { useKeyboardTop } from './useKeyboardTop';

interface AboveKeyboardProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Floats over the foot of a page, and over the keyboard while it is there. */
export function AboveKeyboard({ style, children }: AboveKeyboardProps) {
  const { height } = useWindowDimensions();
  const paddingBottom = usePaddingBottom();
  const keyboardTop = useKeyboardTop();
  // The keyboard's top is measured from the top of the window, so it is subtracted from the
  // height. With a height of 800 and a top at 500, the children sit 300 plus the gap above the
  // bottom.
  const bottom = keyboardTop === undefined ? paddingBottom : height - keyboardTop + Spacing.X6;
  // `style` comes last, so a caller can override the position, even `bottom`.
  return <View style={[styles.floating, { bottom }, style]}>{children}</View>;
}

/**
 * With `box-none` the wrapper itself takes no touches, so the page stays usable beside the
 * children.
 */
const styles = StyleSheet.create({
  floating: {
    position: 'absolute',
    left: Spacing.GUTTER_TEXT,
    right: Spacing.GUTTER_TEXT,
    pointerEvents: 'box-none',
  },
});
