/*
 * Wraps a `SectionHeader` in padding, with an optional line above it.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { SectionHeader } from './SectionHeader';

interface PageDividerProps {
  title: string;
  subtitle?: string;
  fontSize?: number;
  /**
   * Draws the line along the top edge, above the padding.
   */
  hasBorder?: boolean;
  /**
   * 0 counts as not given and becomes 40, because of the `||`.
   */
  paddingTop?: number;
}

/** A section heading between the parts of a page. */
export function PageDivider({ hasBorder = false, paddingTop, ...header }: PageDividerProps) {
  return (
    <View style={[styles.divider, { paddingTop: paddingTop || 40 }, hasBorder && styles.underRule]}>
      <SectionHeader {...header} />
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { paddingBottom: 10 },
  underRule: { borderTopWidth: 1, borderTopColor: Colors.NEUTRAL },
});
