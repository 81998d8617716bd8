import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { useKeyboardTop } from './useKeyboardTop';

interface BottomBarProps {
  /** Moves up with the keyboard, so that the button can be pressed while typing. */
  isAboveKeyboard?: boolean;
  children: ReactNode;
}

/** A bar below a scrolling page, for the page's main button. */
export function BottomBar({ isAboveKeyboard = false, children }: BottomBarProps) {
  const { height } = useWindowDimensions();
  const paddingBottom = usePaddingBottom();
  const keyboardTop = useKeyboardTop();
  const isRaised = isAboveKeyboard && keyboardTop !== undefined;
  return (
    <View
      style={[
        styles.bar,
        { paddingBottom: isRaised ? height - keyboardTop + Spacing.X6 : paddingBottom },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: Spacing.GUTTER,
    paddingTop: Spacing.X3,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
});
