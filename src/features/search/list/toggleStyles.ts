import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';

/** The switches over the list, each in one half of its width. */
export const toggleStyles = StyleSheet.create({
  half: { width: '50%' },
  label: { flex: 1, marginLeft: Spacing.X2 },
  text: { color: Colors.TEXT, fontFamily: FONT_FAMILY.ROBOTO.BOLD, fontSize: 14, lineHeight: 18 },
});
