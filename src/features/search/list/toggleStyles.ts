import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';

/** The switches above the list, which each take up half of its width. */
export const toggleStyles = StyleSheet.create({
  half: { width: '50%' },
  label: { flex: 1, marginLeft: Spacing.X2 },
  text: { color: Colors.TEXT, fontFamily: FONT_FAMILY.ROBOTO.BOLD, fontSize: 14, lineHeight: 18 },
});
