import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** Styles that all lines of the cart share. */
export const lineStyles = StyleSheet.create({
  row: {
    gap: Spacing.X2,
    padding: Spacing.GUTTER,
    borderBottomWidth: 1,
    borderBottomColor: Colors.NEUTRAL,
  },
  name: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.MEDIUM, color: Colors.TEXT },
  text: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
  price: {
    ...BodyTextStyles.medium,
    marginTop: Spacing.X2,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    color: Colors.TEXT,
  },
});
