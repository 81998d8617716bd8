import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY, FONT_SIZE } from '@/ui/theme/type';

/** Styles that all sections of the drawer share. */
export const filterSectionStyles = StyleSheet.create({
  section: { borderBottomColor: Colors.NEUTRAL, borderBottomWidth: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
  },
  title: {
    color: Colors.TEXT,
    flexShrink: 1,
    fontFamily: FONT_FAMILY.OSWALD.SEMI_BOLD,
    fontSize: FONT_SIZE.HEADER.SM,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
  },
  body: { paddingBottom: Spacing.X3 },
});
