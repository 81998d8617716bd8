import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';

interface LineBodyProps {
  /** At the left, as wide as a picture. */
  picture: ReactNode;
  children: ReactNode;
}

/** How a line of the cart is laid out. */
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
