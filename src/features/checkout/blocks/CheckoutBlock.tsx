/*
 * Puts its children on a white background, with a gap below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** The frame of a block on the checkout page. */
export const CheckoutBlock = ({ children }: { children: ReactNode }) => (
  <View style={styles.block}>{children}</View>
);

/**
 * Hiding the overflow keeps CheckoutSectionError out of sight until it slides in from beyond the
 * left edge.
 */
const styles = StyleSheet.create({
  block: {
    overflow: 'hidden',
    marginBottom: Spacing.X2,
    paddingVertical: Spacing.X4,
    backgroundColor: Colors.WHITE,
  },
});
