/*
 * Draws a two-line heading, a small subtle label above a large bold card name, each with room for
 * an optional extra at its side.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface ScheduledForProps {
  label: string;
  card: string;
  /** Shown beside the label. */
  info?: ReactNode;
  /** Shown beside the card. */
  mark?: ReactNode;
}

export const ScheduledFor = ({ label, card, info, mark }: ScheduledForProps) => (
  <View style={styles.block}>
    <View style={styles.line}>
      <Text maxFontSizeMultiplier={2} style={styles.label}>
        {label}
      </Text>
      {info}
    </View>
    <View style={styles.line}>
      <Text maxFontSizeMultiplier={1.5} style={styles.card}>
        {card}
      </Text>
      {mark}
    </View>
  </View>
);

/**
 * The card name takes the free width and so pushes `mark` to the far edge, while `info` stays
 * right next to the label. The size of 18 follows the spread to override it; capped at 1.5, it
 * grows to 27 at most.
 */
const styles = StyleSheet.create({
  block: { padding: Spacing.GUTTER_TEXT },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  label: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
  card: { ...BodyTextStyles.large, flex: 1, fontFamily: FONT_FAMILY.ROBOTO.BOLD, fontSize: 18 },
});
