import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';

interface LineBodyProps {
  /** Shown on the left, at the width of a product picture. */
  picture: ReactNode;
  children: ReactNode;
}

/** The layout of a line in the cart. */
export const LineBody = ({ picture, children }: LineBodyProps) => (
  <View style={styles.body}>
    <View style={styles.picture}>{picture}</View>
    <View style={styles.text}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  body: { flexDirection: 'row', gap: Spacing.X4 },
  picture: { width: '30%' },
  text: { flex: 1 },
});
