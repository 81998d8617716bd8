import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** Stands under a page that scrolls, with the button that leads on. */
export function BottomBar({ children }: { children: ReactNode }) {
  const paddingBottom = usePaddingBottom();
  return <View style={[styles.bar, { paddingBottom }]}>{children}</View>;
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
