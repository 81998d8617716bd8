/*
 * Gives the profile's sections their common look: a white row with a column of labelled values
 * and, if wanted, a button beside them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface PanelProps {
  /** A button for the section. */
  action?: ReactNode;
  children: ReactNode;
}

/** A section of the profile. */
export const Panel = ({ action, children }: PanelProps) => (
  <View style={styles.panel}>
    <View style={styles.facts}>{children}</View>
    {action}
  </View>
);

interface FactProps {
  label: string;
  /**
   * Undefined leaves the second line out, as for a label that stands alone. An empty string still
   * draws its text element, so the line stays.
   */
  value?: string;
  /**
   * Shows the value in black instead of gray.
   */
  isStrong?: boolean;
}

export const Fact = ({ label, value, isStrong }: FactProps) => (
  <View>
    <Text maxFontSizeMultiplier={1.5} style={styles.label}>
      {label}
    </Text>
    {value !== undefined && (
      <Text maxFontSizeMultiplier={1.5} style={[styles.value, isStrong && styles.strong]}>
        {value}
      </Text>
    )}
  </View>
);

/**
 * `flex: 1` gives the facts all the width that the button leaves, so the button sits at the right
 * edge. `strong` overrides the gray because it comes after `value` in the style array.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X4,
    backgroundColor: Colors.WHITE,
  },
  facts: { flex: 1, gap: Spacing.X3 },
  label: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  value: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
  strong: { color: Colors.BLACK },
});
