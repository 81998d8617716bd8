/*
 * Draws a centred, upper-case headline with a thin grey line under it, padded as the content asks.
 */
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { modulePadding } from '../parts/ModuleBackground';
import type { TextDividerModel } from './model';

/** A large headline with a short line below it. */
export function TextDivider({ module }: { module: TextDividerModel }) {
  // Without a headline nothing is left, neither the line nor the padding, so an empty divider
  // leaves no gap on the page.
  if (!module.message) return null;
  // The padding comes after the fixed style, so its values win wherever both set the same
  // property.
  return (
    <View style={[styles.divider, modulePadding(module.modulePadding)]}>
      <Heading style={styles.message}>{module.message}</Heading>
      <View style={styles.rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { alignItems: 'center', gap: 20, marginHorizontal: Spacing.GUTTER_TEXT },
  message: {
    fontFamily: FONT_FAMILY.OSWALD.BOLD,
    fontSize: 30,
    lineHeight: 35,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: Colors.TEXT,
  },
  rule: { width: 120, height: 2, backgroundColor: Colors.GRAY_300 },
});
