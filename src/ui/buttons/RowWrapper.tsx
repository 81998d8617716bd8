/*
 * Puts a background and two thin divider lines around its children. The lines are positioned
 * absolutely, so they add nothing to the row's height.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';

interface RowWrapperProps {
  children?: ReactNode;
  backgroundColor?: string;
}

/** Draws its dividers just outside the row, so that neighboring rows share one. */
export function RowWrapper({ children, backgroundColor = Colors.WHITE }: RowWrapperProps) {
  return (
    <View style={{ backgroundColor }}>
      <View style={[styles.divider, styles.above]} />
      {children}
      <View style={[styles.divider, styles.below]} />
    </View>
  );
}

/**
 * For rows 50 high, the first row's lower line lies at 50 to 51, where the second row's background
 * covers it. The second row's upper line at 49 to 50 stays visible.
 */
const styles = StyleSheet.create({
  divider: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: Colors.GRAY_100 },
  above: { top: -1 },
  below: { bottom: -1 },
});
