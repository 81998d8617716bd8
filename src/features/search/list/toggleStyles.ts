import { StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';

/** With a larger font, two switches don't fit side by side. */
const LARGE_TEXT = 1.2;

/** The width of a switch above the list: half of the line, or all of it if the font is large. */
export const useToggleWidth = (): ViewStyle =>
  useWindowDimensions().fontScale > LARGE_TEXT ? styles.whole : styles.half;

const styles = StyleSheet.create({ half: { width: '50%' }, whole: { width: '100%' } });

export const toggleStyles = StyleSheet.create({
  label: { flex: 1, marginLeft: Spacing.X2 },
  text: { color: Colors.TEXT, fontFamily: FONT_FAMILY.ROBOTO.BOLD, fontSize: 14, lineHeight: 18 },
});
