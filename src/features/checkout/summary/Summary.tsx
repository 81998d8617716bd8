/*
 * Frames a price summary under a "Summary" heading, on a white panel. The gap in its style spaces
 * the rows passed as children, so they need no outer margins for that, and a child that renders
 * null leaves no space.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

/** The frame of a price summary. Each amount is a `SummaryRow`. */
export const Summary = ({ children }: { children: ReactNode }) => (
  <View style={styles.summary}>
    <Heading style={styles.title}>Summary</Heading>
    {children}
  </View>
);

const styles = StyleSheet.create({
  summary: {
    gap: Spacing.X2,
    marginBottom: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X4,
    backgroundColor: Colors.WHITE,
  },
  title: { ...HeadingTextStyles.title3, marginBottom: Spacing.X1, color: Colors.TEXT },
});
