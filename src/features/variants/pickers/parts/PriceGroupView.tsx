/*
 * Stacks an optional price line above whatever values it is given, be it a scrolling row or a
 * wrapping grid.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface PriceGroupViewProps {
  /**
   * If empty, the line is left out altogether, so that no blank text takes up height and a gap.
   */
  label: string;
  children: ReactNode;
}

/** Values with the same price, which is shown above them. */
export const PriceGroupView = ({ label, children }: PriceGroupViewProps) => (
  <View style={styles.group}>
    {label !== '' && (
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  group: { gap: Spacing.X1 },
  label: { ...BodyTextStyles.small, marginHorizontal: Spacing.GUTTER, color: Colors.TEXT_SUBTLE },
});
