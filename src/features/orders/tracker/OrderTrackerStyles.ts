/*
 * Text and layout styles that the tracker's blocks and states share, built from the theme. `link`
 * sets just a color, because it is layered on `text` or nested in a styled Text that supplies the
 * font.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';

export const OrderTrackerStyles = StyleSheet.create({
  block: {
    gap: Spacing.X4,
    marginBottom: Spacing.X2,
    padding: Spacing.GUTTER_TEXT,
    backgroundColor: Colors.WHITE,
  },
  title: { ...HeadingTextStyles.title2, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
  bold: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, textAlign: 'center' },
  link: { color: Colors.BRAND_PRIMARY },
});
